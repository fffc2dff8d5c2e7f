import { refuse } from "../reply";
import { openRoute } from "../route";
import { drawnOnce, resized } from "../storage/pictures";
import { ground } from "./ground";

const DEEPEST_ZOOM = 19;

export const tileRoutes = [
  openRoute("GET /tiles/style.json", ({ demo }) => ({
    version: 8,
    sources: {
      ground: { type: "raster", tiles: [`${demo.origin}/tiles/{z}/{x}/{y}.png`], tileSize: 512, maxzoom: DEEPEST_ZOOM },
    },
    layers: [
      { id: "ground-colour", type: "background", paint: { "background-color": "#66875A" } },
      { id: "ground", type: "raster", source: "ground" },
    ],
  })),

  openRoute("GET /tiles/*tile", ({ params: { tile } }) => {
    const [zoom = 0, x = 0, y = 0] =
      /^(\d\d?)\/(\d{1,7})\/(\d{1,7})\.png$/.exec(tile)?.slice(1).map(Number) ?? refuse(404, "no such tile");
    return drawnOnce(`tile ${tile}`, () => resized(ground(zoom, x, y), "png", {}));
  }),
];
