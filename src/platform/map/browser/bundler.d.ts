// biome-ignore-all lint/style/noDefaultExport: the bundler decides the shape of these modules

declare module "maplibre-gl/dist/maplibre-gl-csp.js" {
  const engine: typeof import("maplibre-gl");
  export default engine;
}

/** The bundler copies such a file as it is, and gives its address. */
declare module "*?url" {
  const address: string;
  export default address;
}
