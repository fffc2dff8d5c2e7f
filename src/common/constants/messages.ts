import type { PictureKey } from "@/assets";

/** The categories of messages by their `log_type`. */
export const MESSAGE_LOG_TYPE: Record<number, { title: string; icon: PictureKey }> = {
  0: { title: "公共通知", icon: "MessageIconNotification" },
  1: { title: "关注", icon: "MessageIconFollow" },
  2: { title: "点赞", icon: "MessageIconLike" },
  3: { title: "评论", icon: "MessageIconComment" },
  4: { title: "分享", icon: "MessageIconShare" },
  5: { title: "设备配置", icon: "MessageIconDeviceConfig" },
  6: { title: "控制联动", icon: "MessageIconLinkage" },
  7: { title: "地块预警", icon: "MessageIconLandWarn" },
  8: { title: "设备预警", icon: "MessageIconDeviceWarn" },
  10: { title: "私信", icon: "MessageIconLetter" },
  11: { title: "虫害日志", icon: "MessagePest" },
  12: { title: "投入品预警", icon: "MessageStockWarn" },
  13: { title: "任务动态消息", icon: "MessageTask" },
};

/** The category that holds sessions instead of messages. */
export const PRIVATE_LETTERS = 10;

/** Of a comment or a private letter, in UTF-16 units. */
export const MAX_WRITTEN_LENGTH = 150;
