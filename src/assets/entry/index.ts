// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import FarmCropEntry from "./farm_crop_entry.png";
import FarmCropEntryDark from "./farm_crop_entry_dark.png";
import FarmDeviceEntry from "./farm_device_entry.png";
import FarmDeviceEntryDark from "./farm_device_entry_dark.png";
import FarmDigitalEntry from "./farm_digital_entry.png";
import FarmDigitalEntryDark from "./farm_digital_entry_dark.png";
import FarmLandEntry from "./farm_land_entry.png";
import FarmLandEntryDark from "./farm_land_entry_dark.png";
import FarmProfileEntry from "./farm_profile_entry.png";
import FarmProfileEntryDark from "./farm_profile_entry_dark.png";
import FarmShareSessionEntry from "./farm_share_session_entry.png";
import FarmShareSessionEntryDark from "./farm_share_session_entry_dark.png";
import FarmShareTimelineEntry from "./farm_share_timeline_entry.png";
import FarmShareTimelineEntryDark from "./farm_share_timeline_entry_dark.png";
import FarmWarnEntry from "./farm_warn_entry.png";
import FarmWarnEntryDark from "./farm_warn_entry_dark.png";
import MessageIconComment from "./message_icon_comment.png";
import MessageIconCommentDark from "./message_icon_comment_dark.png";
import MessageIconDeviceConfig from "./message_icon_device_config.png";
import MessageIconDeviceConfigDark from "./message_icon_device_config_dark.png";
import MessageIconDeviceWarn from "./message_icon_device_warn.png";
import MessageIconDeviceWarnDark from "./message_icon_device_warn_dark.png";
import MessageIconFollow from "./message_icon_follow.png";
import MessageIconFollowDark from "./message_icon_follow_dark.png";
import MessageIconLandWarn from "./message_icon_land_warn.png";
import MessageIconLandWarnDark from "./message_icon_land_warn_dark.png";
import MessageIconLetter from "./message_icon_letter.png";
import MessageIconLetterDark from "./message_icon_letter_dark.png";
import MessageIconLike from "./message_icon_like.png";
import MessageIconLikeDark from "./message_icon_like_dark.png";
import MessageIconLinkage from "./message_icon_linkage.png";
import MessageIconLinkageDark from "./message_icon_linkage_dark.png";
import MessageIconNotification from "./message_icon_notification.png";
import MessageIconNotificationDark from "./message_icon_notification_dark.png";
import MessageIconShare from "./message_icon_share.png";
import MessageIconShareDark from "./message_icon_share_dark.png";
import MessagePest from "./message_pest.png";
import MessagePestDark from "./message_pest_dark.png";
import MessageStockWarn from "./message_stock_warn.png";
import MessageStockWarnDark from "./message_stock_warn_dark.png";
import MessageTask from "./message_task.png";
import MessageTaskDark from "./message_task_dark.png";
import MineAbout from "./mine_about.png";
import MineAboutDark from "./mine_about_dark.png";
import MineChannel from "./mine_channel.png";
import MineChannelDark from "./mine_channel_dark.png";
import MineCollection from "./mine_collection.png";
import MineCollectionDark from "./mine_collection_dark.png";
import MineMessage from "./mine_message.png";
import MineMessageDark from "./mine_message_dark.png";
import MineSetting from "./mine_setting.png";
import MineSettingDark from "./mine_setting_dark.png";
import ToolGrowAnalysis from "./tool_grow_analysis.png";
import ToolGrowAnalysisDark from "./tool_grow_analysis_dark.png";
import ToolLandAreaCalc from "./tool_land_area_calc.png";
import ToolLandAreaCalcDark from "./tool_land_area_calc_dark.png";
import ToolPolicy from "./tool_policy.png";
import ToolPolicyDark from "./tool_policy_dark.png";
import ToolTobaccoBarn from "./tool_tobacco_barn.png";
import ToolTobaccoBarnDark from "./tool_tobacco_barn_dark.png";
import ToolTobaccoModel from "./tool_tobacco_model.png";
import ToolTobaccoModelDark from "./tool_tobacco_model_dark.png";

/**
 * Every plain key here has a `Dark` partner, so appending the suffix to any plain name in this
 * table gives another valid key. Keep both halves when changing an entry: `MineAbout` without
 * `MineAboutDark` would leave a dark-mode lookup with undefined. The prefixes are less regular
 * than the suffix. Most message pictures start with `MessageIcon`, but `MessageTask`,
 * `MessageStockWarn` and `MessagePest` do not, so a key built as `MessageIcon` plus a kind misses
 * those three. The spread into `ImageAssets` is flat, which is why the `Farm`, `Message`, `Mine`
 * and `Tool` prefixes have to stay in the keys.
 */
export const entries = {
  MessageIconNotification,
  MessageIconNotificationDark,
  MessageIconLetter,
  MessageIconLetterDark,
  MessageTask,
  MessageTaskDark,
  MessageIconLinkage,
  MessageIconLinkageDark,
  MessageIconDeviceConfig,
  MessageIconDeviceConfigDark,
  MessageIconDeviceWarn,
  MessageIconDeviceWarnDark,
  MessageIconLandWarn,
  MessageIconLandWarnDark,
  MessageStockWarn,
  MessageStockWarnDark,
  MessagePest,
  MessagePestDark,
  MessageIconShare,
  MessageIconShareDark,
  MessageIconLike,
  MessageIconLikeDark,
  MessageIconComment,
  MessageIconCommentDark,
  MessageIconFollow,
  MessageIconFollowDark,
  FarmProfileEntry,
  FarmProfileEntryDark,
  FarmDigitalEntry,
  FarmDigitalEntryDark,
  FarmDeviceEntry,
  FarmDeviceEntryDark,
  FarmCropEntry,
  FarmCropEntryDark,
  FarmLandEntry,
  FarmLandEntryDark,
  FarmWarnEntry,
  FarmWarnEntryDark,
  FarmShareSessionEntry,
  FarmShareSessionEntryDark,
  FarmShareTimelineEntry,
  FarmShareTimelineEntryDark,
  MineMessage,
  MineMessageDark,
  MineChannel,
  MineChannelDark,
  MineCollection,
  MineCollectionDark,
  MineSetting,
  MineSettingDark,
  MineAbout,
  MineAboutDark,
  ToolGrowAnalysis,
  ToolGrowAnalysisDark,
  ToolLandAreaCalc,
  ToolLandAreaCalcDark,
  ToolTobaccoModel,
  ToolTobaccoModelDark,
  ToolTobaccoBarn,
  ToolTobaccoBarnDark,
  ToolPolicy,
  ToolPolicyDark,
} as const;
