import type { PictureKey } from "@/assets";
import { navigate, shareFarmToWechat } from "@/common";
import type { FarmRecord } from "@/records";

interface FarmEntry {
  label: string;
  picture: PictureKey;
  open: (farm: Partial<FarmRecord> & Pick<FarmRecord, "id">) => unknown;
}

export const FARM_ENTRIES: readonly FarmEntry[] = [
  { label: "农场资料", picture: "FarmProfileEntry", open: ({ id }) => navigate("FarmReview", { farmID: id }) },
  { label: "数字农场", picture: "FarmDigitalEntry", open: ({ id }) => navigate("DigitalFarm", { farmID: id }) },
  {
    label: "农场设备",
    picture: "FarmDeviceEntry",
    open: ({ id, owner }) => navigate("FarmDevices", { farmID: id, owner }),
  },
  {
    label: "农场作物",
    picture: "FarmCropEntry",
    open: ({ id, owner }) => navigate("FarmCrops", { farmID: id, owner }),
  },
  {
    label: "农场地块",
    picture: "FarmLandEntry",
    open: ({ id, owner }) => navigate("FarmLands", { farmID: id, owner }),
  },
  { label: "农场预警", picture: "FarmWarnEntry", open: ({ id }) => navigate("FarmWarning", { farmID: id }) },
  { label: "分享聊天", picture: "FarmShareSessionEntry", open: (farm) => shareFarmToWechat(farm, 0) },
  { label: "分享朋友圈", picture: "FarmShareTimelineEntry", open: (farm) => shareFarmToWechat(farm, 1) },
];
