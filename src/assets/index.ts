import { backdrops } from "./backdrop";
import { barnPhases } from "./barn_phase";
import { brand } from "./brand";
import { skeletons } from "./chart_skeleton";
import { controls } from "./control";
import { deviceTypes } from "./device";
import { emptyStates } from "./empty";
import { entries } from "./entry";
import { equipment } from "./equipment";
import { illustrations } from "./illustration";
import { readings } from "./reading";
import { social } from "./social";
import { tabs } from "./tab_icon";
import { tips } from "./tip";
import { weatherIcons } from "./weather";

export { mapMarkers as MapMarkerIcons } from "./map";
export { productPhotos as ProductPhotos } from "./product_photo";

/** Every picture that screens show, by key. A key ending in `Dark` is the dark-mode drawing of the key without it. */
export const ImageAssets = {
  ...backdrops,
  ...barnPhases,
  ...brand,
  ...skeletons,
  ...controls,
  ...deviceTypes,
  ...emptyStates,
  ...entries,
  ...equipment,
  ...illustrations,
  ...readings,
  ...social,
  ...tabs,
  ...tips,
} as const;

export type PictureKey = keyof typeof ImageAssets;

/** What the tables hold: a handle that an image element takes as its source. */
export type PictureSource = (typeof ImageAssets)[PictureKey];

/** Weather pictures by condition code, given as a number or as numeric text. Many codes have none. */
export const WeatherIcons: Readonly<Partial<Record<number | string, PictureSource>>> = weatherIcons;
