import type { LayerSpecification, StyleSpecification } from "@maplibre/maplibre-react-native";
import { settings } from "../settings";
import { withTimeLimit } from "../timeLimit";

export const GROUND_COLOR = "#5f7f52";
const TIME_LIMIT = 10_000;

// By default every change of a colour or width takes 300 ms, and a pulsing line never gets anywhere.
const transition = { duration: 0, delay: 0 };

/** The ground that needs no request: drawn until the provider's imagery is there, and when it cannot be had. */
export const offlineStyle: StyleSpecification = {
  version: 8,
  transition,
  sources: {},
  layers: [{ id: "offlineGround", type: "background", paint: { "background-color": GROUND_COLOR } }],
};

const NAME_FIELDS = ["name:zh-Hans", "name_zh-Hans", "name:zh", "name_zh", "name"];
const chineseName = ["coalesce", ...NAME_FIELDS.map((field) => ["get", field])];

function inChinese(layer: LayerSpecification): LayerSpecification {
  const showsName = layer.type === "symbol" && /\bname(\b|_)/.test(JSON.stringify(layer.layout?.["text-field"] ?? ""));
  return showsName
    ? ({ ...layer, layout: { ...layer.layout, "text-field": chineseName } } as LayerSpecification)
    : layer;
}

async function fetchStyle(signal: AbortSignal): Promise<StyleSpecification | undefined> {
  const address = settings.mapStyle.replace("{token}", encodeURIComponent(settings.mapToken));
  const answer = await fetch(address, { signal });
  const { version, sources, layers, glyphs, sprite } = (await answer.json()) as StyleSpecification;
  if (!answer.ok || !sources) return undefined;
  const resources = { ...(glyphs && { glyphs }), ...(sprite && { sprite }) };
  return { version, transition, sources, layers: layers.map(inChinese), ...resources };
}

/** The provider's imagery with Chinese place names, without its camera, terrain or globe. Nothing when it fails. */
export async function loadBaseStyle(): Promise<StyleSpecification | undefined> {
  if (!settings.mapStyle) return undefined;
  return withTimeLimit(TIME_LIMIT, fetchStyle).catch(() => undefined);
}
