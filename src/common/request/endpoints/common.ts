import type {
  DataTypeRecord,
  DeviceTypeRecord,
  HomeMessageRecord,
  PagedListRecord,
  PolicyNewsRecord,
  PolicyRegionRecord,
  UnitRecord,
} from "@/records";
import { get, post } from "../endpoint";

/** Dictionaries, regions, storage credentials and policies. */
export const commonPaths = {
  getUnits: get<UnitRecord[]>("/common/unit"),
  getSTS: get<string>("/common/oss/sts"),
  getValidRegion: get("/common/region/hot/"),
  getRegionListByLevel: "/common/region/region/level",
  getHomeMessageList: get<HomeMessageRecord[]>("/common/msg/carousel/list"),
  getDataType: get<DataTypeRecord[]>("/common/collection/datatype/list"),
  getDeviceType: get<DeviceTypeRecord[]>("/common/device/type/list"),
  getUnit: get<UnitRecord[]>("/common/unit"),
  getPolicyRegionList: get<PolicyRegionRecord[]>("/common/government/file/region/list"),
  getPolicy: get<PagedListRecord<PolicyNewsRecord>>("/common/government/file/list"),
  addPolicyReadCount: post("/common/government/file/visit/record"),
  getPolicySubscribedRegions: get<unknown[]>("/common/government/file/province/subscribe"),
  setPolicySubscribe: post("/common/government/file/province/subscribe"),
};
