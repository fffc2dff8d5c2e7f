declare module "*.png" {
  /** An opaque handle for an image element: a number on phones, an address in browsers. */
  const source: number;
  // biome-ignore lint/style/noDefaultExport: the bundler decides the shape of a picture module
  export default source;
}
