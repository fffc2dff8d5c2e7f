declare module "maplibre-gl/dist/maplibre-gl-csp.js" {
  export * from "maplibre-gl";
}

declare namespace NodeJS {
  interface Require {
    /** Has the bundler build a module as a worker, and gives the address of that script. */
    unstable_resolveWorker(module: string): string;
  }
}
