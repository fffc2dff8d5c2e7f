import { Services } from "./Services";

/** An id in a path. A missing one is let in by the type so that it is refused here, in one place. */
export type Segment = string | number | null | undefined;
type QueryValue = string | number | boolean;
/** Filters by name. A list is sent with commas between its items; null and undefined are left out. */
export type Query = Record<string, QueryValue | readonly QueryValue[] | null | undefined>;

/** The address of an endpoint with its ids and filters, all encoded. Throws on an id that would change the path. */
export function address(endpoint: keyof typeof Services, path: readonly Segment[] = [], query: Query = {}): string {
  const base = Services[endpoint];
  const slash = path.length === 0 || base.endsWith("/") ? "" : "/";
  return withQuery(base + slash + path.map(encodeSegment).join("/"), query);
}

/** An address below a base from the settings, which may or may not end in a slash. */
export const below = (base: string, path: string) => `${base.replace(/\/$/, "")}/${path}`;

/** Adds encoded filters to any address, also to one that has a query already. */
export function withQuery(base: string, query: Query): string {
  const pairs = Object.entries(query).flatMap(([name, value]) =>
    value === undefined || value === null ? [] : `${encodeURIComponent(name)}=${encodeValue(value)}`,
  );
  if (pairs.length === 0) return base;
  return base + (base.includes("?") ? "&" : "?") + pairs.join("&");
}

function encodeValue(value: QueryValue | readonly QueryValue[]): string {
  return typeof value === "object" ? value.map(encodeURIComponent).join(",") : encodeURIComponent(value);
}

function encodeSegment(segment: Segment): string {
  const text = String(segment ?? "");
  // Encoding is no help with dots: "%2E%2E" climbs a path just as ".." does.
  if (["", ".", ".."].includes(text)) throw new Error(`refused path segment "${text}"`);
  return encodeURIComponent(text);
}
