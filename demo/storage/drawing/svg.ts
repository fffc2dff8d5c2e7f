import { inTurn } from "../../world/lists";
import { chance } from "../../world/random";

export const svg = (width: number, height: number, ...parts: (string | string[])[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${parts.flat().join("")}</svg>`;

export const rect = (x: number, y: number, width: number, height: number, fill: string, more = "") =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;

export const circle = (x: number, y: number, radius: number, fill: string, more = "") =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}" ${more}/>`;

export const path = (outline: string, fill: string, more = "") => `<path d="${outline}" fill="${fill}" ${more}/>`;

export const group = (attributes: string, ...parts: (string | string[])[]) =>
  `<g ${attributes}>${parts.flat().join("")}</g>`;

export const downwardGradient = (id: string, top: string, bottom: string) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`;

/** The choice that belongs to these words. */
export const pick = <Choice>(choices: readonly Choice[], ...words: (string | number)[]) =>
  inTurn(choices, Math.floor(chance(...words) * choices.length));
