import type { RouteTable } from "@/common";
import type { DeviceRef, DiscoveryFilterRecord, FarmRecord, SearchPickRecord } from "@/records";

type Position = { lat: number | string; lng: number | string };
type FarmPlace = Pick<FarmRecord, "address" | "gpsx" | "gpsy">;

interface Params {
  Discovery:
    | {
        moveToFarm?: Position & { farm_id: string };
        moveToDevice?: Position & DeviceRef & { version?: number; status?: string };
      }
    | undefined;
  DiscoveryFilter: { initFilter: DiscoveryFilterRecord; callback: (filter: DiscoveryFilterRecord) => void };
  DiscoverySearch: { callback: (kind: "farm" | "device", pick: SearchPickRecord) => void };
  DigitalFarm: { farmID: string; mode?: undefined } | { mode: "createFarm"; farmID?: undefined };
  MapLocation: {
    title: string;
    editable?: boolean;
    latlng?: Position;
    info: DeviceRef & { version?: number };
    callback?: (longitude: number, latitude: number) => void;
  };
  FarmLocationEdit: {
    farmInfo: Partial<FarmPlace & Pick<FarmRecord, "farm_name">>;
    callback?: (place: FarmPlace) => void;
  };
  LandPolygonEdit: { coords?: string; color?: string; callback?: (coords: string) => void };
  AreaMeasure: undefined;
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const mapRoutes: RouteTable<Params> = {
  Discovery: { kind: "tab", id: "one", load: () => import("./discovery/Discovery") },
  DiscoveryFilter: { kind: "overlay", id: "each", load: () => import("./discovery/filter/DiscoveryFilter") },
  DiscoverySearch: { kind: "overlay", id: "each", load: () => import("./discovery/search/DiscoverySearch") },
  DigitalFarm: { id: (p) => p.farmID ?? p.mode, load: () => import("./farm/DigitalFarm") },
  MapLocation: { id: (p) => p.info.device_id, load: () => import("./places/MapLocation") },
  FarmLocationEdit: { id: "each", load: () => import("./places/FarmLocationEdit") },
  LandPolygonEdit: { id: "each", load: () => import("./places/LandPolygonEdit") },
  AreaMeasure: { load: () => import("./places/measure/AreaMeasure") },
};
