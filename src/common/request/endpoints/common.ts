/** Dictionaries, regions, storage credentials and policies. */
export const commonPaths = {
  getUnits: "/common/unit",
  getSTS: "/common/oss/sts",
  getValidRegion: "/common/region/hot/",
  getRegionListByLevel: "/common/region/region/level",
  getHomeMessageList: "/common/msg/carousel/list",
  getDataType: "/common/collection/datatype/list",
  getDeviceType: "/common/device/type/list",
  getUnit: "/common/unit",
  getPolicyRegionList: "/common/government/file/region/list",
  getPolicy: "/common/government/file/list",
  addPolicyReadCount: "/common/government/file/visit/record",
  getPolicySubscribedRegions: "/common/government/file/province/subscribe",
  setPolicySubscribe: "/common/government/file/province/subscribe",
};
