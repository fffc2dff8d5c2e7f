import { circle, rect, svg } from "../storage/drawing/svg";
import { range } from "../world/lists";
import { chance } from "../world/random";

const SIDE = 512;
/** From this zoom on a field is one tile of this size on the ground, about 120 m; further out it is drawn coarser. */
const FIELD_ZOOM = 18;
const MOST_FIELDS_ACROSS = 8;
const TRACK = "#8F9E78";

/** From 0 to 1, changing smoothly over the plane. */
function patchiness(x: number, y: number) {
  const [left, top] = [Math.floor(x), Math.floor(y)];
  const between = (from: number, to: number, share: number) => from + (to - from) * share * share * (3 - 2 * share);
  const along = (row: number) => between(chance(left, row), chance(left + 1, row), x - left);
  return between(along(top), along(top + 1), y - top);
}

/** One field of up to three strips, now and then an orchard; neighbours are of a similar green. */
function field(column: number, row: number, x: number, y: number, size: number) {
  const luck = (...words: (string | number)[]) => chance(column, row, ...words);
  const lushness = patchiness(column / 7, row / 7);
  const colour = (strip: number) =>
    `hsl(${84 + 34 * lushness + 16 * luck("hue", strip)},24%,${45 - 8 * lushness + 6 * luck("light", strip)}%)`;
  const margin = size * 0.015;
  const inner = size - 2 * margin;
  const count = 1 + Math.floor(luck("strips") * 3);
  const strips = range(0, count - 1).map((strip) => {
    const start = (inner * strip) / count;
    const [across, down] = luck("direction") < 0.5 ? [start, 0] : [0, start];
    return rect(x + margin + across, y + margin + down, inner - across, inner - down, colour(strip));
  });
  if (count > 1 || luck("orchard") > 0.3 || size < 64) return strips;
  const spot = (index: number) => ((index + 1) * size) / 7;
  const trees = range(0, 35).map((n) =>
    circle(x + spot(n % 6), y + spot(Math.floor(n / 6)), size / 24, "#2F5A38", 'opacity=".3"'),
  );
  return [...strips, ...trees];
}

/** One map tile as SVG: quiet fields on which the app's own layers stand out. */
export function ground(zoom: number, tileX: number, tileY: number) {
  const across = Math.min(2 ** (FIELD_ZOOM - zoom), MOST_FIELDS_ACROSS);
  const size = SIDE / across;
  const touching = (tile: number) => range(Math.floor(tile * across), Math.ceil((tile + 1) * across) - 1);
  const fields = touching(tileY).flatMap((row) =>
    touching(tileX).flatMap((column) =>
      field(column, row, column * size - tileX * SIDE, row * size - tileY * SIDE, size),
    ),
  );
  return svg(SIDE, SIDE, rect(0, 0, SIDE, SIDE, TRACK), fields);
}
