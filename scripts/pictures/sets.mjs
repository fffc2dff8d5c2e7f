import { backdrops } from "./sets/backdrops.mjs";
import { barnPhases } from "./sets/barnPhases.mjs";
import { brand, launcher } from "./sets/brand.mjs";
import { controls } from "./sets/controls.mjs";
import { deviceTypes } from "./sets/devices.mjs";
import { emptyStates } from "./sets/empty.mjs";
import { entries } from "./sets/entries.mjs";
import { equipment } from "./sets/equipment.mjs";
import { illustrations } from "./sets/illustrations.mjs";
import { markers } from "./sets/markers.mjs";
import { products } from "./sets/products.mjs";
import { readings } from "./sets/readings.mjs";
import { skeletons } from "./sets/skeletons.mjs";
import { social } from "./sets/social.mjs";
import { tabs } from "./sets/tabs.mjs";
import { tips } from "./sets/tips.mjs";
import { weather } from "./sets/weather.mjs";

/** Each set fills one folder of src/assets; src/assets/index.ts joins their tables. */
export const sets = [
  backdrops,
  barnPhases,
  brand,
  controls,
  deviceTypes,
  emptyStates,
  entries,
  equipment,
  illustrations,
  launcher,
  markers,
  products,
  readings,
  skeletons,
  social,
  tabs,
  tips,
  weather,
];
