import { navigate } from "@/common";
import type { Selection } from "../useSelection";
import { DiscoveryDeviceCard } from "./DiscoveryDeviceCard";
import { DiscoveryFarmCard } from "./DiscoveryFarmCard";
import { DiscoveryLandCard } from "./DiscoveryLandCard";
import { QuicklyPickList } from "./QuicklyPickList";

/** The card of what is selected, or the strip of the devices in view. */
export function SelectionPanel({ selection }: { selection: Selection }) {
  const { panel, farm, device, closeCard, mark } = selection;
  switch (panel?.kind) {
    case "farm":
      return (
        <DiscoveryFarmCard
          details={farm}
          onPress={() => navigate("FarmDetail", { farmID: panel.record.farm_id })}
          onClose={closeCard}
        />
      );
    case "device":
      return <DiscoveryDeviceCard device={panel.record} brief={device} onClose={closeCard} />;
    case "land": {
      const { landInfo, ownerFarm } = panel;
      const params = { is_owner: 0, farm_id: ownerFarm.farmID, farm_name: ownerFarm.farmName, landInfo };
      return <DiscoveryLandCard land={landInfo} onPress={() => navigate("LandDetail", params)} onClose={closeCard} />;
    }
    case "quickPick":
      return <QuicklyPickList devices={panel.devices} onItemChange={(record) => mark({ kind: "device", record })} />;
    default:
      return null;
  }
}
