import type { RouteTable } from "@/common";
import type { BrandRecord, CropTypeChoiceRecord, FarmAuditRecord, LandParcelRecord } from "@/records";

interface Params {
  FarmSwitchPage: undefined;
  FarmDetail: { farmID: string };
  FarmReview: { farmID: string; callback?: (audit: FarmAuditRecord) => void };
  FarmDevices: { farmID: string; owner?: number };
  BindDeviceToFarm: { farm_id: string; refreshDeviceStat?: () => void };
  FarmDeviceManager: { farm_id: string; device_type: number; refreshDeviceStat?: () => void };
  FarmCrops: { farmID: string; owner?: number };
  AddCrop: { mode: "add" | "alter"; farmID: string; brandID?: string; callback?: (crop: BrandRecord) => void };
  CropTypeList: { callback: (choice: CropTypeChoiceRecord) => void };
  FarmLands: { farmID: string; owner?: number };
  LandDetail: { landInfo: LandParcelRecord; farm_id: string; farm_name?: string; is_owner?: number };
  LandCrop: { landBrief: LandParcelRecord; owner: number; farmID: string };
  LandInfoEdit: {
    mode: "add" | "edit";
    landInfo: Partial<LandParcelRecord> & { farm_id: string; farm_name?: string };
    callback: (land: LandParcelRecord) => void;
  };
  LandCropSelector: { farm_id: string; selectedList?: string[]; callback: (crops: BrandRecord[]) => void };
  LandDeviceSelector: { farm_id: string; land_parcel_id?: string; callback?: () => void };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const farmRoutes: RouteTable<Params> = {
  FarmSwitchPage: { load: () => import("./switch/FarmSwitchPage") },
  FarmDetail: { kind: "overlay", id: (p) => p.farmID, load: () => import("./detail/FarmDetail") },
  FarmReview: { id: (p) => p.farmID, load: () => import("./review/FarmReview") },
  FarmDevices: { id: (p) => p.farmID, load: () => import("./devices/FarmDevices") },
  BindDeviceToFarm: { id: (p) => p.farm_id, load: () => import("./devices/BindDeviceToFarm") },
  FarmDeviceManager: { id: "each", load: () => import("./devices/FarmDeviceManager") },
  FarmCrops: { id: (p) => p.farmID, load: () => import("./crops/FarmCrops") },
  AddCrop: { id: "each", load: () => import("./crops/AddCrop") },
  CropTypeList: { id: "each", load: () => import("./crops/CropTypeList") },
  FarmLands: { id: (p) => p.farmID, load: () => import("./lands/FarmLands") },
  LandDetail: { id: (p) => p.landInfo.land_parcel_id, load: () => import("./landDetail/LandDetail") },
  LandCrop: { id: (p) => p.landBrief.land_parcel_id, load: () => import("./landDetail/LandCrop") },
  LandInfoEdit: { id: "each", load: () => import("./landInfo/LandInfoEdit") },
  LandCropSelector: { id: "each", load: () => import("./crops/LandCropSelector") },
  LandDeviceSelector: { id: (p) => p.land_parcel_id, load: () => import("./devices/LandDeviceSelector") },
};
