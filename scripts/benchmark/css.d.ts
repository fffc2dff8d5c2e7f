declare module "*.css?inline" {
  const text: string;
  // biome-ignore lint/style/noDefaultExport: the bundler decides the shape of a style sheet's module
  export default text;
}
