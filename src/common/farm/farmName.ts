/** What a farm is called on the screen, also when the server has sent no name, or something else in its place. */
export function farmName({ farm_name }: { farm_name?: unknown }): string {
  const isText = typeof farm_name === "string" || typeof farm_name === "number";
  return (isText && String(farm_name)) || "未命名农场";
}
