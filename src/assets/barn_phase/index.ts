// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import BarnPhase0 from "./barn_phase0.png";
import BarnPhase1 from "./barn_phase1.png";
import BarnPhase2 from "./barn_phase2.png";
import BarnPhase3 from "./barn_phase3.png";

export const barnPhases = {
  BarnPhase0,
  BarnPhase1,
  BarnPhase2,
  BarnPhase3,
} as const;
