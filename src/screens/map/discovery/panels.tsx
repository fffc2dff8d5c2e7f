import { type Loaded, navigate, openIfAllowed } from "@/common";
import { LandBriefCard, MapCard } from "@/components/map";
import type { FarmWithLandsRecord } from "@/records";
import { DeviceBriefCard } from "../cards/DeviceBriefCard";
import { FarmSummary } from "../cards/FarmSummary";
import { QuicklyPickList } from "./QuicklyPickList";
import type { Selection } from "./useSelection";

/** The card of what is selected, or the strip of the devices in view. */
export function panelOf({ panel, farm, device, closeCard, mark }: Selection) {
  switch (panel?.kind) {
    case "farm":
      return <DiscoveryFarmCard farmID={panel.record.farm_id} details={farm} onClose={closeCard} />;
    case "device": {
      const { record } = panel;
      // A device from the search or from another screen comes without `owner`; its brief tells it.
      const open = () => openIfAllowed(record, record.owner ?? device.data?.owner, device.loading);
      return <DeviceBriefCard type={record.device_type} brief={device} onPress={open} onClose={closeCard} />;
    }
    case "land": {
      const { landInfo, ownerFarm } = panel;
      const params = { is_owner: 0, farm_id: ownerFarm.farmID, farm_name: ownerFarm.farmName, landInfo };
      return <LandBriefCard land={landInfo} onPress={() => navigate("LandDetail", params)} onClose={closeCard} />;
    }
    case "quickPick":
      return <QuicklyPickList devices={panel.devices} onItemChange={(record) => mark({ kind: "device", record })} />;
  }
}

interface FarmCardProps {
  farmID: string;
  details: Loaded<FarmWithLandsRecord>;
  onClose: () => void;
}

function DiscoveryFarmCard({ farmID, details, onClose }: FarmCardProps) {
  return (
    <MapCard onClose={onClose}>
      <FarmSummary
        farm={details.data?.farm}
        failed={!details.loading}
        showsFarmer
        onPress={() => navigate("FarmDetail", { farmID })}
      />
    </MapCard>
  );
}
