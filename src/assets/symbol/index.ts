// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.
import AddBtn from "./add_btn.png";
import AlbumIcon from "./album_icon.png";
import AppIcon from "./app_icon.png";
import AppleSignIn from "./apple_sign_in.png";
import ArrowDown from "./arrow_down.png";
import ArrowLeftSmall from "./arrow_left_small.png";
import ArrowRightSmall from "./arrow_right_small.png";
import AuditImg from "./audit_img.png";
import AuthIcon from "./auth_icon.png";
import AuthIcon2 from "./auth_icon2.png";
import AuthUserDefaultHead from "./auth_user_default_head.png";
import Backspace from "./backspace.png";
import BarnDel from "./barn_del.png";
import BarnDevice from "./barn_device.png";
import BarnEdit from "./barn_edit.png";
import BarnNoDeviceEmpty from "./barn_no_device_empty.png";
import BarnPhase0 from "./barn_phase0.png";
import BarnPhase1 from "./barn_phase1.png";
import BarnPhase2 from "./barn_phase2.png";
import BarnPhase3 from "./barn_phase3.png";
import BarnQR from "./barn_qr.png";
import BarnTemp from "./barn_temp.png";
import BarnWeight from "./barn_weight.png";
import Battery0 from "./battery0.png";
import Battery10 from "./battery10.png";
import Battery20 from "./battery20.png";
import Battery30 from "./battery30.png";
import Battery40 from "./battery40.png";
import Battery50 from "./battery50.png";
import Battery60 from "./battery60.png";
import Battery70 from "./battery70.png";
import Battery80 from "./battery80.png";
import Battery90 from "./battery90.png";
import Battery100 from "./battery100.png";
import BottomBarComment from "./bottom_bar_comment.png";
import BottomBarFans from "./bottom_bar_fans.png";
import BottomBarPraise from "./bottom_bar_praise.png";
import BottomBarPraiseActive from "./bottom_bar_praise_active.png";
import BtnAddSquare from "./btn_add_square.png";
import BtnAddStroke from "./btn_add_stroke.png";
import BtnAdd3 from "./btn_add3.png";
import BtnDelete from "./btn_delete.png";
import BtnNotSel from "./btn_not_sel.png";
import BtnNotSel2 from "./btn_not_sel2.png";
import BtnPlay from "./btn_play.png";
import BtnPlay2 from "./btn_play2.png";
import BtnSel from "./btn_sel.png";
import BtnSel2 from "./btn_sel2.png";
import CancelTaskEmpty from "./cancel_task_empty.png";
import CancelTaskEmptyDark from "./cancel_task_empty_dark.png";
import ChartNoData from "./chart_no_data.png";
import ChartNoData2 from "./chart_no_data2.png";
import ChartNoData2Dark from "./chart_no_data2_dark.png";
import CheckBoxNotSel from "./check_box_not_sel.png";
import CheckBoxSel from "./check_box_sel.png";
import CheckMark from "./check_mark.png";
import CheckboxNo from "./checkbox_no.png";
import CheckboxYes from "./checkbox_yes.png";
import CleanBtn from "./clean_btn.png";
import CollectDataTypeAirDampness from "./collect_data_type_air_dampness.png";
import CollectDataTypeAirPressure from "./collect_data_type_air_pressure.png";
import CollectDataTypeAirTemp from "./collect_data_type_air_temp.png";
import CollectDataTypeCO2 from "./collect_data_type_co2.png";
import CollectDataTypeEC from "./collect_data_type_ec.png";
import CollectDataTypeLight from "./collect_data_type_light.png";
import CollectDataTypeLiquidDepth from "./collect_data_type_liquid_depth.png";
import CollectDataTypeLiquidDistance from "./collect_data_type_liquid_distance.png";
import CollectDataTypeNaNo2 from "./collect_data_type_na_no2.png";
import CollectDataTypeNH3 from "./collect_data_type_nh3.png";
import CollectDataTypeNH3N from "./collect_data_type_nh3_n.png";
import CollectDataTypeOxygen from "./collect_data_type_oxygen.png";
import CollectDataTypePH from "./collect_data_type_ph.png";
import CollectDataTypePM25 from "./collect_data_type_pm25.png";
import CollectDataTypeRain from "./collect_data_type_rain.png";
import CollectDataTypeSalinity from "./collect_data_type_salinity.png";
import CollectDataTypeSoilDampness from "./collect_data_type_soil_dampness.png";
import CollectDataTypeSoilTemp from "./collect_data_type_soil_temp.png";
import CollectDataTypeSwitchOff from "./collect_data_type_switch_off.png";
import CollectDataTypeSwitchOn from "./collect_data_type_switch_on.png";
import CollectDataTypeWaterLossRate from "./collect_data_type_water_loss_rate.png";
import CollectDataTypeWaterLossSpd from "./collect_data_type_water_loss_spd.png";
import CollectDataTypeWeight from "./collect_data_type_weight.png";
import CollectDataTypeWind from "./collect_data_type_wind.png";
import ControlGroupBtnIcon from "./control_group_btn_icon.png";
import ControlPause from "./control_pause.png";
import ControlPlay from "./control_play.png";
import ControlSlider from "./control_slider.png";
import ControllerFolder from "./controller_folder.png";
import ControllerInfo from "./controller_info.png";
import ControllerMenuOptBtn from "./controller_menu_opt_btn.png";
import ControllerMenuOptGroup from "./controller_menu_opt_group.png";
import ControllerPeriod from "./controller_period.png";
import ControllerPeriodSmall from "./controller_period_small.png";
import ControllerTiming from "./controller_timing.png";
import ControllerTimingSmall from "./controller_timing_small.png";
import CopyIcon from "./copy_icon.png";
import Corner from "./corner.png";
import CropImageEmpty from "./crop_image_empty.png";
import DanmuBtn from "./danmu_btn.png";
import DefaultImg from "./default_img.png";
import DefaultImg2 from "./default_img2.png";
import DeviceMonitor from "./device_monitor.png";
import DeviceTypeC from "./device_type_c.png";
import DeviceTypeGateway from "./device_type_gateway.png";
import DeviceTypeKV1 from "./device_type_kv1.png";
import DeviceTypeKV2 from "./device_type_kv2.png";
import DeviceTypeNode from "./device_type_node.png";
import DeviceTypePW1 from "./device_type_pw1.png";
import DeviceTypeRX1 from "./device_type_rx1.png";
import DeviceTypeSnare4 from "./device_type_snare4.png";
import DeviceTypeToVin from "./device_type_to_vin.png";
import DeviceTypeVesk from "./device_type_vesk.png";
import DeviceTypeZ1 from "./device_type_z1.png";
import DeviceWarnAround from "./device_warn_around.png";
import DeviceWarnAvg from "./device_warn_avg.png";
import DeviceWarnInstance from "./device_warn_instance.png";
import DeviceWarnPoster from "./device_warn_poster.png";
import Down from "./down.png";
import EmptyImage from "./empty_image.png";
import EmptyImage2 from "./empty_image2.png";
import EmptyNoFarm from "./empty_no_farm.png";
import EmptyNoFarmDark from "./empty_no_farm_dark.png";
import FarmBoardBtn from "./farm_board_btn.png";
import FarmCropEntry from "./farm_crop_entry.png";
import FarmCropEntryDark from "./farm_crop_entry_dark.png";
import FarmDeviceEntry from "./farm_device_entry.png";
import FarmDeviceEntryDark from "./farm_device_entry_dark.png";
import FarmDigitalEntry from "./farm_digital_entry.png";
import FarmDigitalEntryDark from "./farm_digital_entry_dark.png";
import FarmFuncBtn from "./farm_func_btn.png";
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
import FilterMode from "./filter_mode.png";
import FinishBtn from "./finish_btn.png";
import FinishedTaskEmpty from "./finished_task_empty.png";
import FinishedTaskEmptyDark from "./finished_task_empty_dark.png";
import FloatAdd from "./float_add.png";
import FloatGroup from "./float_group.png";
import FloatLog from "./float_log.png";
import ForewarningAction from "./forewarning_action.png";
import ForewarningDate from "./forewarning_date.png";
import GarbageDelete from "./garbage_delete.png";
import GuideImgOne from "./guide_img_one.png";
import GuideImgThree from "./guide_img_three.png";
import GuideImgTwo from "./guide_img_two.png";
import Help from "./help.png";
import History from "./history.png";
import IconACT from "./icon_act.png";
import IconAdd from "./icon_add.png";
import IconAlter3 from "./icon_alter3.png";
import IconAlter4 from "./icon_alter4.png";
import IconAuth from "./icon_auth.png";
import IconCameraRoll from "./icon_camera_roll.png";
import IconCloseFill from "./icon_close_fill.png";
import IconCollection from "./icon_collection.png";
import IconComment from "./icon_comment.png";
import IconControl from "./icon_control.png";
import IconDel4 from "./icon_del4.png";
import IconDelete from "./icon_delete.png";
import IconDisabled from "./icon_disabled.png";
import IconDownSelect from "./icon_down_select.png";
import IconDownload from "./icon_download.png";
import IconDownload2 from "./icon_download2.png";
import IconEyeClose from "./icon_eye_close.png";
import IconEyeOpen from "./icon_eye_open.png";
import IconFlashlight from "./icon_flashlight.png";
import IconHistoryData2 from "./icon_history_data2.png";
import IconInfoId from "./icon_info_id.png";
import IconInfoModel from "./icon_info_model.png";
import IconInfoName from "./icon_info_name.png";
import IconInfoSN from "./icon_info_sn.png";
import IconInfoSoftware from "./icon_info_software.png";
import IconLetter from "./icon_letter.png";
import IconLinkage from "./icon_linkage.png";
import IconLinkageFill from "./icon_linkage_fill.png";
import IconLocation from "./icon_location.png";
import IconLocation2 from "./icon_location2.png";
import IconMax from "./icon_max.png";
import IconMin from "./icon_min.png";
import IconMoreThreshold from "./icon_more_threshold.png";
import IconNavigator from "./icon_navigator.png";
import IconScan from "./icon_scan.png";
import IconSearch from "./icon_search.png";
import IconShare from "./icon_share.png";
import IconShare2 from "./icon_share2.png";
import IconStatistic2 from "./icon_statistic2.png";
import IconThumb from "./icon_thumb.png";
import IconThumb2 from "./icon_thumb2.png";
import IconTime from "./icon_time.png";
import IconTimeGray from "./icon_time_gray.png";
import IconTimeStroke from "./icon_time_stroke.png";
import IconWarning from "./icon_warning.png";
import IconX from "./icon_x.png";
import IconXSmall from "./icon_x_small.png";
import ImageUpload from "./image_upload.png";
import InputAdd from "./input_add.png";
import InputEmoji from "./input_emoji.png";
import InputIconLetter from "./input_icon_letter.png";
import InputIconPhone from "./input_icon_phone.png";
import InputIconPwd from "./input_icon_pwd.png";
import InputKeyboard from "./input_keyboard.png";
import IntelligenceBanner from "./intelligence_banner.png";
import IntelligenceBannerDark from "./intelligence_banner_dark.png";
import ItemIcon from "./item_icon.png";
import KV2BG from "./kv2_bg.png";
import LinkageBtnIcon from "./linkage_btn_icon.png";
import LinkageEquipment01 from "./linkage_equipment01.png";
import LinkageEquipment02 from "./linkage_equipment02.png";
import LiveRoomBottomMask from "./live_room_bottom_mask.png";
import LiveRoomCloseBtn from "./live_room_close_btn.png";
import LiveRoomTopMask from "./live_room_top_mask.png";
import LoginLogo from "./login_logo.png";
import Loudspeaker from "./loudspeaker.png";
import MapFilterBtn2 from "./map_filter_btn2.png";
import MapLocBtn from "./map_loc_btn.png";
import MapLocBtn2 from "./map_loc_btn2.png";
import MapRevokeBtn from "./map_revoke_btn.png";
import MapSearchBtn from "./map_search_btn.png";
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
import MoreBelow from "./more_below.png";
import MoreContent from "./more_content.png";
import MoreMenuEditIcon from "./more_menu_edit_icon.png";
import NavBackIcon from "./nav_back_icon.png";
import NavBackIcon2 from "./nav_back_icon2.png";
import NavMenuBtn from "./nav_menu_btn.png";
import NavMenuBtn2 from "./nav_menu_btn2.png";
import NavMenuBtn3 from "./nav_menu_btn3.png";
import NavMoreIcon from "./nav_more_icon.png";
import NavMoreIcon2 from "./nav_more_icon2.png";
import NULL from "./null.png";
import PanoGyro from "./pano_gyro.png";
import PanoPlanet from "./pano_planet.png";
import PC from "./pc.png";
import PendingTaskEmpty from "./pending_task_empty.png";
import PendingTaskEmptyDark from "./pending_task_empty_dark.png";
import PersonInfoBG from "./person_info_bg.png";
import PolicySubscribe from "./policy_subscribe.png";
import PolicySubscribeBanner from "./policy_subscribe_banner.png";
import PolicySubscribeBannerDark from "./policy_subscribe_banner_dark.png";
import Portrait from "./portrait.png";
import PortraitEmpty from "./portrait_empty.png";
import Poster from "./poster.png";
import PullViewTitleBG from "./pull_view_title_bg.png";
import QRScanBox from "./qr_scan_box.png";
import RefreshIcon from "./refresh_icon.png";
import RevokeBtn from "./revoke_btn.png";
import SearchNoResult from "./search_no_result.png";
import SearchNoResultDark from "./search_no_result_dark.png";
import ShareWXFriend from "./share_wx_friend.png";
import ShareWXTimeline from "./share_wx_timeline.png";
import Signal0 from "./signal0.png";
import Signal1 from "./signal1.png";
import Signal2 from "./signal2.png";
import Signal3 from "./signal3.png";
import Signal4 from "./signal4.png";
import SingleElection from "./single_election.png";
import SingleKeyIcon from "./single_key_icon.png";
import SortArrow from "./sort_arrow.png";
import StarActive from "./star_active.png";
import StarInActive from "./star_in_active.png";
import StatusCancel from "./status_cancel.png";
import StatusDelay from "./status_delay.png";
import StatusError from "./status_error.png";
import StatusFinish from "./status_finish.png";
import StatusPending from "./status_pending.png";
import StatusRight from "./status_right.png";
import StatusWarn from "./status_warn.png";
import SwitchCamera from "./switch_camera.png";
import SwitchHandler from "./switch_handler.png";
import TabActiveIcon from "./tab_active_icon.png";
import TabDiscovery from "./tab_discovery.png";
import TabDiscoveryActive from "./tab_discovery_active.png";
import TabDiscoveryActiveDark from "./tab_discovery_active_dark.png";
import TabDiscoveryDark from "./tab_discovery_dark.png";
import TabHardware from "./tab_hardware.png";
import TabHardwareActive from "./tab_hardware_active.png";
import TabHardwareActiveDark from "./tab_hardware_active_dark.png";
import TabHardwareDark from "./tab_hardware_dark.png";
import TabHome from "./tab_home.png";
import TabHomeActive from "./tab_home_active.png";
import TabHomeActiveDark from "./tab_home_active_dark.png";
import TabHomeDark from "./tab_home_dark.png";
import TabIot from "./tab_iot.png";
import TabIotActive from "./tab_iot_active.png";
import TabIotActiveDark from "./tab_iot_active_dark.png";
import TabIotDark from "./tab_iot_dark.png";
import TabTool from "./tab_tool.png";
import TabToolActive from "./tab_tool_active.png";
import TabToolActiveDark from "./tab_tool_active_dark.png";
import TabToolDark from "./tab_tool_dark.png";
import TaskEmpty from "./task_empty.png";
import TaskEmptyDark from "./task_empty_dark.png";
import Threshold from "./threshold.png";
import TipBoardManager from "./tip_board_manager.png";
import TipFarmMenu from "./tip_farm_menu.png";
import TipMine from "./tip_mine.png";
import TipTabDiscovery from "./tip_tab_discovery.png";
import TipTabDiscovery2 from "./tip_tab_discovery2.png";
import TipTabHome from "./tip_tab_home.png";
import ToolGrowAnalysis from "./tool_grow_analysis.png";
import ToolLandAreaCalc from "./tool_land_area_calc.png";
import ToolPolicy from "./tool_policy.png";
import ToolTobaccoBarn from "./tool_tobacco_barn.png";
import ToolTobaccoModel from "./tool_tobacco_model.png";
import Transform from "./transform.png";
import VideoFile from "./video_file.png";
import VideoUploadBtn from "./video_upload_btn.png";
import WarningEmpty from "./warning_empty.png";
import WarningEmptyDark from "./warning_empty_dark.png";
import WechatSignIn from "./wechat_sign_in.png";

/**
 * Many keys match those in the other picture folders, but each import resolves to a file in this
 * folder, so replacing control/add_btn.png leaves `AddBtn` here unchanged. File names keep the
 * full key, as in collect_data_type_co2.png. `Dark` coverage is partial: `ChartNoData2` has a
 * partner, while `ChartNoData`, `AppleSignIn` and the `Tool` keys do not, so check before
 * appending the suffix. Keys sort by character code, which puts `Battery100` between `Battery10`
 * and `Battery20` and `NULL` before `NavBackIcon`; the imports count numerically instead. `NULL`
 * holds the picture from null.png, not the value null.
 */
export const symbols = {
  AddBtn,
  AlbumIcon,
  AppIcon,
  AppleSignIn,
  ArrowDown,
  ArrowLeftSmall,
  ArrowRightSmall,
  AuditImg,
  AuthIcon,
  AuthIcon2,
  AuthUserDefaultHead,
  Backspace,
  BarnDel,
  BarnDevice,
  BarnEdit,
  BarnNoDeviceEmpty,
  BarnPhase0,
  BarnPhase1,
  BarnPhase2,
  BarnPhase3,
  BarnQR,
  BarnTemp,
  BarnWeight,
  Battery0,
  Battery10,
  Battery100,
  Battery20,
  Battery30,
  Battery40,
  Battery50,
  Battery60,
  Battery70,
  Battery80,
  Battery90,
  BottomBarComment,
  BottomBarFans,
  BottomBarPraise,
  BottomBarPraiseActive,
  BtnAdd3,
  BtnAddSquare,
  BtnAddStroke,
  BtnDelete,
  BtnNotSel,
  BtnNotSel2,
  BtnPlay,
  BtnPlay2,
  BtnSel,
  BtnSel2,
  CancelTaskEmpty,
  CancelTaskEmptyDark,
  ChartNoData,
  ChartNoData2,
  ChartNoData2Dark,
  CheckBoxNotSel,
  CheckBoxSel,
  CheckMark,
  CheckboxNo,
  CheckboxYes,
  CleanBtn,
  CollectDataTypeAirDampness,
  CollectDataTypeAirPressure,
  CollectDataTypeAirTemp,
  CollectDataTypeCO2,
  CollectDataTypeEC,
  CollectDataTypeLight,
  CollectDataTypeLiquidDepth,
  CollectDataTypeLiquidDistance,
  CollectDataTypeNH3,
  CollectDataTypeNH3N,
  CollectDataTypeNaNo2,
  CollectDataTypeOxygen,
  CollectDataTypePH,
  CollectDataTypePM25,
  CollectDataTypeRain,
  CollectDataTypeSalinity,
  CollectDataTypeSoilDampness,
  CollectDataTypeSoilTemp,
  CollectDataTypeSwitchOff,
  CollectDataTypeSwitchOn,
  CollectDataTypeWaterLossRate,
  CollectDataTypeWaterLossSpd,
  CollectDataTypeWeight,
  CollectDataTypeWind,
  ControlGroupBtnIcon,
  ControlPause,
  ControlPlay,
  ControlSlider,
  ControllerFolder,
  ControllerInfo,
  ControllerMenuOptBtn,
  ControllerMenuOptGroup,
  ControllerPeriod,
  ControllerPeriodSmall,
  ControllerTiming,
  ControllerTimingSmall,
  CopyIcon,
  Corner,
  CropImageEmpty,
  DanmuBtn,
  DefaultImg,
  DefaultImg2,
  DeviceMonitor,
  DeviceTypeC,
  DeviceTypeGateway,
  DeviceTypeKV1,
  DeviceTypeKV2,
  DeviceTypeNode,
  DeviceTypePW1,
  DeviceTypeRX1,
  DeviceTypeSnare4,
  DeviceTypeToVin,
  DeviceTypeVesk,
  DeviceTypeZ1,
  DeviceWarnAround,
  DeviceWarnAvg,
  DeviceWarnInstance,
  DeviceWarnPoster,
  Down,
  EmptyImage,
  EmptyImage2,
  EmptyNoFarm,
  EmptyNoFarmDark,
  FarmBoardBtn,
  FarmCropEntry,
  FarmCropEntryDark,
  FarmDeviceEntry,
  FarmDeviceEntryDark,
  FarmDigitalEntry,
  FarmDigitalEntryDark,
  FarmFuncBtn,
  FarmLandEntry,
  FarmLandEntryDark,
  FarmProfileEntry,
  FarmProfileEntryDark,
  FarmShareSessionEntry,
  FarmShareSessionEntryDark,
  FarmShareTimelineEntry,
  FarmShareTimelineEntryDark,
  FarmWarnEntry,
  FarmWarnEntryDark,
  FilterMode,
  FinishBtn,
  FinishedTaskEmpty,
  FinishedTaskEmptyDark,
  FloatAdd,
  FloatGroup,
  FloatLog,
  ForewarningAction,
  ForewarningDate,
  GarbageDelete,
  GuideImgOne,
  GuideImgThree,
  GuideImgTwo,
  Help,
  History,
  IconACT,
  IconAdd,
  IconAlter3,
  IconAlter4,
  IconAuth,
  IconCameraRoll,
  IconCloseFill,
  IconCollection,
  IconComment,
  IconControl,
  IconDel4,
  IconDelete,
  IconDisabled,
  IconDownSelect,
  IconDownload,
  IconDownload2,
  IconEyeClose,
  IconEyeOpen,
  IconFlashlight,
  IconHistoryData2,
  IconInfoId,
  IconInfoModel,
  IconInfoName,
  IconInfoSN,
  IconInfoSoftware,
  IconLetter,
  IconLinkage,
  IconLinkageFill,
  IconLocation,
  IconLocation2,
  IconMax,
  IconMin,
  IconMoreThreshold,
  IconNavigator,
  IconScan,
  IconSearch,
  IconShare,
  IconShare2,
  IconStatistic2,
  IconThumb,
  IconThumb2,
  IconTime,
  IconTimeGray,
  IconTimeStroke,
  IconWarning,
  IconX,
  IconXSmall,
  ImageUpload,
  InputAdd,
  InputEmoji,
  InputIconLetter,
  InputIconPhone,
  InputIconPwd,
  InputKeyboard,
  IntelligenceBanner,
  IntelligenceBannerDark,
  ItemIcon,
  KV2BG,
  LinkageBtnIcon,
  LinkageEquipment01,
  LinkageEquipment02,
  LiveRoomBottomMask,
  LiveRoomCloseBtn,
  LiveRoomTopMask,
  LoginLogo,
  Loudspeaker,
  MapFilterBtn2,
  MapLocBtn,
  MapLocBtn2,
  MapRevokeBtn,
  MapSearchBtn,
  MessageIconComment,
  MessageIconCommentDark,
  MessageIconDeviceConfig,
  MessageIconDeviceConfigDark,
  MessageIconDeviceWarn,
  MessageIconDeviceWarnDark,
  MessageIconFollow,
  MessageIconFollowDark,
  MessageIconLandWarn,
  MessageIconLandWarnDark,
  MessageIconLetter,
  MessageIconLetterDark,
  MessageIconLike,
  MessageIconLikeDark,
  MessageIconLinkage,
  MessageIconLinkageDark,
  MessageIconNotification,
  MessageIconNotificationDark,
  MessageIconShare,
  MessageIconShareDark,
  MessagePest,
  MessagePestDark,
  MessageStockWarn,
  MessageStockWarnDark,
  MessageTask,
  MessageTaskDark,
  MineAbout,
  MineAboutDark,
  MineChannel,
  MineChannelDark,
  MineCollection,
  MineCollectionDark,
  MineMessage,
  MineMessageDark,
  MineSetting,
  MineSettingDark,
  MoreBelow,
  MoreContent,
  MoreMenuEditIcon,
  NULL,
  NavBackIcon,
  NavBackIcon2,
  NavMenuBtn,
  NavMenuBtn2,
  NavMenuBtn3,
  NavMoreIcon,
  NavMoreIcon2,
  PC,
  PanoGyro,
  PanoPlanet,
  PendingTaskEmpty,
  PendingTaskEmptyDark,
  PersonInfoBG,
  PolicySubscribe,
  PolicySubscribeBanner,
  PolicySubscribeBannerDark,
  Portrait,
  PortraitEmpty,
  Poster,
  PullViewTitleBG,
  QRScanBox,
  RefreshIcon,
  RevokeBtn,
  SearchNoResult,
  SearchNoResultDark,
  ShareWXFriend,
  ShareWXTimeline,
  Signal0,
  Signal1,
  Signal2,
  Signal3,
  Signal4,
  SingleElection,
  SingleKeyIcon,
  SortArrow,
  StarActive,
  StarInActive,
  StatusCancel,
  StatusDelay,
  StatusError,
  StatusFinish,
  StatusPending,
  StatusRight,
  StatusWarn,
  SwitchCamera,
  SwitchHandler,
  TabActiveIcon,
  TabDiscovery,
  TabDiscoveryActive,
  TabDiscoveryActiveDark,
  TabDiscoveryDark,
  TabHardware,
  TabHardwareActive,
  TabHardwareActiveDark,
  TabHardwareDark,
  TabHome,
  TabHomeActive,
  TabHomeActiveDark,
  TabHomeDark,
  TabIot,
  TabIotActive,
  TabIotActiveDark,
  TabIotDark,
  TabTool,
  TabToolActive,
  TabToolActiveDark,
  TabToolDark,
  TaskEmpty,
  TaskEmptyDark,
  Threshold,
  TipBoardManager,
  TipFarmMenu,
  TipMine,
  TipTabDiscovery,
  TipTabDiscovery2,
  TipTabHome,
  ToolGrowAnalysis,
  ToolLandAreaCalc,
  ToolPolicy,
  ToolTobaccoBarn,
  ToolTobaccoModel,
  Transform,
  VideoFile,
  VideoUploadBtn,
  WarningEmpty,
  WarningEmptyDark,
  WechatSignIn,
} as const;
