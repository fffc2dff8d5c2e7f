// The server keeps an outline as a JSON text of [latitude, longitude] pairs in GCJ-02, the ring not closed.
import type { LngLat } from "@/records";
import { parseJson } from "../utils/values";
import { fromGcj, toGcj, toPoint } from "./points";

/** Fewer vertices enclose nothing. */
export const LEAST_VERTICES = 3;

function storedVertices(text: string | null | undefined): LngLat[] {
  const pairs = parseJson(text);
  if (!Array.isArray(pairs) || pairs.length < LEAST_VERTICES) return [];
  const vertices = pairs.map((pair) => (Array.isArray(pair) ? toPoint(pair[1], pair[0]) : undefined));
  // Leaving out one broken vertex would show a different land.
  return vertices.every((vertex) => vertex !== undefined) ? vertices : [];
}

/** The guard of every stored outline: its vertices on the map, or none when it is broken or encloses nothing. */
export const parseOutline = (text: string | null | undefined): LngLat[] => storedVertices(text).map(fromGcj);

/** The text to store for vertices on the map. Those that came from `stored` are written back as they were. */
export function writeOutline(vertices: readonly LngLat[], stored?: string | null): string {
  // Converting there and back would shift them by up to a metre with every save.
  const unmoved = new Map(storedVertices(stored).map((vertex) => [String(fromGcj(vertex)), vertex]));
  const converted = vertices.map((vertex) => unmoved.get(String(vertex)) ?? toGcj(vertex));
  return JSON.stringify(converted.map(([longitude, latitude]) => [latitude, longitude]));
}
