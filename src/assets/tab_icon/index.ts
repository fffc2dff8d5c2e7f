// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import TabDiscovery from "./discovery.png";
import TabDiscoveryActive from "./discovery_active.png";
import TabDiscoveryActiveDark from "./discovery_active_dark.png";
import TabDiscoveryDark from "./discovery_dark.png";
import TabHardware from "./hardware.png";
import TabHardwareActive from "./hardware_active.png";
import TabHardwareActiveDark from "./hardware_active_dark.png";
import TabHardwareDark from "./hardware_dark.png";
import TabHome from "./home.png";
import TabHomeActive from "./home_active.png";
import TabHomeActiveDark from "./home_active_dark.png";
import TabHomeDark from "./home_dark.png";
import TabIot from "./iot.png";
import TabIotActive from "./iot_active.png";
import TabIotActiveDark from "./iot_active_dark.png";
import TabIotDark from "./iot_dark.png";
import TabTool from "./tool.png";
import TabToolActive from "./tool_active.png";
import TabToolActiveDark from "./tool_active_dark.png";
import TabToolDark from "./tool_dark.png";

/**
 * Gathers the tab pictures into one lookup object. Five names, Home, Discovery, Iot, Tool and
 * Hardware, each come in four variants: plain, Dark, Active and ActiveDark. Shorthand properties
 * make each import name the key as well, so TabHomeActiveDark yields home_active_dark.png, and
 * renaming an import also renames the key that callers use. The const assertion makes the entries
 * readonly to the type checker only; the object is not frozen at run time.
 */
export const tabs = {
  TabHome,
  TabHomeDark,
  TabHomeActive,
  TabHomeActiveDark,
  TabDiscovery,
  TabDiscoveryDark,
  TabDiscoveryActive,
  TabDiscoveryActiveDark,
  TabIot,
  TabIotDark,
  TabIotActive,
  TabIotActiveDark,
  TabTool,
  TabToolDark,
  TabToolActive,
  TabToolActiveDark,
  TabHardware,
  TabHardwareDark,
  TabHardwareActive,
  TabHardwareActiveDark,
} as const;
