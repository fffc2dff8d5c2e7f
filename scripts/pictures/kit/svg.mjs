// The few SVG shapes that all drawings are made of. Each returns markup; lists of markup may nest freely.
import { createHash } from "node:crypto";

const joined = (parts) => parts.flat(Number.POSITIVE_INFINITY).join("");

/** A drawing of the given size in points. */
export const drawing = (width, height, ...parts) => ({ width, height, body: joined(parts) });

export const shape = (path, fill) => `<path d="${path}" fill="${fill}"/>`;
export const disc = (x, y, radius, fill) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;
export const oval = (x, y, rx, ry, fill) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`;
export const box = (x, y, width, height, radius, fill) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

export const outlined = (color, width, ...parts) =>
  `<g stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round">${joined(parts)}</g>`;
export const line = (path, color, width) => outlined(color, width, shape(path, "none"));
export const ring = (x, y, radius, color, width) => outlined(color, width, disc(x, y, radius, "none"));
export const dashed = (pattern, ...parts) => `<g stroke-dasharray="${pattern}">${joined(parts)}</g>`;

export const placed = (x, y, scale, ...parts) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${joined(parts)}</g>`;
export const turned = (degrees, x, y, ...parts) => `<g transform="rotate(${degrees} ${x} ${y})">${joined(parts)}</g>`;
export const faded = (opacity, ...parts) => `<g opacity="${opacity}">${joined(parts)}</g>`;

const idOf = (markup) => `id${createHash("sha1").update(markup).digest("hex").slice(0, 10)}`;
const EVERYWHERE = 'x="-500" y="-500" width="2000" height="2000"';

/** Shows `parts` only inside `window`. */
export function clipped(window, ...parts) {
  const id = idOf(window);
  return `<clipPath id="${id}">${window}</clipPath><g clip-path="url(#${id})">${joined(parts)}</g>`;
}

/** The colour to draw the holes of `pierced` in. */
export const HOLE = "black";

/** Cuts real holes, which stay holes when the picture is tinted. */
export function pierced(holes, ...parts) {
  const markup = `<rect ${EVERYWHERE} fill="white"/>${joined([holes])}`;
  const id = idOf(markup);
  return `<mask id="${id}" maskUnits="userSpaceOnUse" ${EVERYWHERE}>${markup}</mask><g mask="url(#${id})">${joined(parts)}</g>`;
}

export function blurred(radius, ...parts) {
  const id = idOf(`blur ${radius}`);
  const filter = `<filter id="${id}" x="-1" y="-2" width="3" height="5"><feGaussianBlur stdDeviation="${radius}"/></filter>`;
  return `${filter}<g filter="url(#${id})">${joined(parts)}</g>`;
}

// A gradient is named after its colours, so that a fill needs no separate definition: `toSvg` adds them.
const gradient = (way, colors) => `url(#${way}${colors.join("").replaceAll("#", "-")})`;
export const downwards = (...colors) => gradient("down", colors);
export const across = (...colors) => gradient("across", colors);

function gradientDefinition(id) {
  const [way, ...colors] = id.split("-");
  const stops = colors.map((color, index) => `<stop offset="${index / (colors.length - 1)}" stop-color="#${color}"/>`);
  return `<linearGradient id="${id}" ${way === "down" ? 'x2="0" y2="1"' : ""}>${joined(stops)}</linearGradient>`;
}

export function toSvg({ width, height, body }, density) {
  const gradients = [...new Set(body.match(/(?<=url\(#)(down|across)-[^)]+/g))].map(gradientDefinition);
  const size = `width="${Math.round(width * density)}" height="${Math.round(height * density)}"`;
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}">${joined(gradients)}${body}</svg>`;
}
