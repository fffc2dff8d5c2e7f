// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import TipBoardManager from "./board_manager.png";
import TipFarmMenu from "./farm_menu.png";
import TipMine from "./mine.png";
import TipTabDiscovery from "./tab_discovery.png";
import TipTabDiscovery2 from "./tab_discovery2.png";
import TipTabHome from "./tab_home.png";

export const tips = {
  TipTabHome,
  TipTabDiscovery,
  TipTabDiscovery2,
  TipMine,
  TipFarmMenu,
  TipBoardManager,
} as const;
