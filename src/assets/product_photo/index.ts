// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import G from "./g.png";
import Node from "./node.png";
import Rx1 from "./rx1.png";
import Snare1 from "./snare1.png";
import Snare2 from "./snare2.png";
import Snare3 from "./snare3.png";
import Snare4 from "./snare4.png";
import SoilProbe from "./soil_probe.png";
import Vesk from "./vesk.png";
import Z1 from "./z1.png";

/**
 * `Rx1`, `Snare4`, `Vesk` and `Z1` are also keys of the map markers, but with different files. The
 * table is exported separately as `ProductPhotos`; spreading both into one object would let one
 * set replace the other.
 */
export const productPhotos = {
  Snare1,
  Snare2,
  Snare3,
  Snare4,
  Rx1,
  G,
  Node,
  Z1,
  SoilProbe,
  Vesk,
} as const;
