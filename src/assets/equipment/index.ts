// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import BarnDel from "./barn_del.png";
import BarnDevice from "./barn_device.png";
import BarnEdit from "./barn_edit.png";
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
import ControlGroupBtnIcon from "./control_group_btn_icon.png";
import ControllerFolder from "./controller_folder.png";
import ControllerInfo from "./controller_info.png";
import ControllerMenuOptBtn from "./controller_menu_opt_btn.png";
import ControllerMenuOptGroup from "./controller_menu_opt_group.png";
import ControllerPeriod from "./controller_period.png";
import ControllerPeriodSmall from "./controller_period_small.png";
import ControllerTiming from "./controller_timing.png";
import ControllerTimingSmall from "./controller_timing_small.png";
import DeviceMenuAddress from "./device_menu_address.png";
import DeviceMenuAuth from "./device_menu_auth.png";
import DeviceMenuLog from "./device_menu_log.png";
import DeviceMenuPhoto from "./device_menu_photo.png";
import DeviceMenuPlatform from "./device_menu_platform.png";
import DeviceMenuPosition from "./device_menu_position.png";
import DeviceMenuQR from "./device_menu_qr.png";
import DeviceMenuTest from "./device_menu_test.png";
import DeviceMenuWarning from "./device_menu_warning.png";
import DeviceMenuWifi from "./device_menu_wifi.png";
import DeviceMonitor from "./device_monitor.png";
import DeviceWarnAround from "./device_warn_around.png";
import DeviceWarnAvg from "./device_warn_avg.png";
import DeviceWarnInstance from "./device_warn_instance.png";
import FloatAdd from "./float_add.png";
import FloatGroup from "./float_group.png";
import FloatLog from "./float_log.png";
import ForewarningAction from "./forewarning_action.png";
import ForewarningDate from "./forewarning_date.png";
import IconACT from "./icon_act.png";
import IconCollection from "./icon_collection.png";
import IconControl from "./icon_control.png";
import IconHistoryData2 from "./icon_history_data2.png";
import IconInfoId from "./icon_info_id.png";
import IconInfoModel from "./icon_info_model.png";
import IconInfoName from "./icon_info_name.png";
import IconInfoSN from "./icon_info_sn.png";
import IconInfoSoftware from "./icon_info_software.png";
import IconLinkage from "./icon_linkage.png";
import IconLinkageFill from "./icon_linkage_fill.png";
import IconMoreThreshold from "./icon_more_threshold.png";
import IconStatistic2 from "./icon_statistic2.png";
import IconWarning from "./icon_warning.png";
import LinkageBtnIcon from "./linkage_btn_icon.png";
import LinkageEquipment01 from "./linkage_equipment01.png";
import LinkageEquipment02 from "./linkage_equipment02.png";
import Signal0 from "./signal0.png";
import Signal1 from "./signal1.png";
import Signal2 from "./signal2.png";
import Signal3 from "./signal3.png";
import Signal4 from "./signal4.png";
import SingleKeyIcon from "./single_key_icon.png";
import StatusCancel from "./status_cancel.png";
import StatusDelay from "./status_delay.png";
import StatusError from "./status_error.png";
import StatusFinish from "./status_finish.png";
import StatusPending from "./status_pending.png";
import StatusRight from "./status_right.png";
import StatusWarn from "./status_warn.png";
import SwitchHandler from "./switch_handler.png";
import Threshold from "./threshold.png";

/**
 * Two runs of keys end in a level. `Battery` goes from 0 to 100 in steps of ten, so a charge must
 * be brought to a multiple of ten before it can form a key: 47 has to become 40 or 50, since
 * `Battery47` does not exist. `Signal` covers only the whole numbers 0 to 4, and a value outside
 * that range has no picture. `LinkageEquipment01` and `LinkageEquipment02` are zero-padded, so a
 * plain 1 or 2 does not match them. `ControllerPeriod` and `ControllerTiming` each have a `Small`
 * variant from its own file. No key in this table has a `Dark` partner.
 */
export const equipment = {
  Battery0,
  Battery10,
  Battery20,
  Battery30,
  Battery40,
  Battery50,
  Battery60,
  Battery70,
  Battery80,
  Battery90,
  Battery100,
  Signal0,
  Signal1,
  Signal2,
  Signal3,
  Signal4,
  DeviceMonitor,
  IconInfoId,
  IconInfoModel,
  IconInfoName,
  IconInfoSN,
  IconInfoSoftware,
  IconCollection,
  IconControl,
  IconACT,
  IconHistoryData2,
  IconStatistic2,
  StatusError,
  StatusWarn,
  StatusRight,
  DeviceMenuAddress,
  DeviceMenuAuth,
  DeviceMenuPosition,
  DeviceMenuPhoto,
  DeviceMenuQR,
  DeviceMenuTest,
  DeviceMenuWarning,
  DeviceMenuWifi,
  DeviceMenuLog,
  DeviceMenuPlatform,
  ForewarningAction,
  ForewarningDate,
  IconWarning,
  DeviceWarnAround,
  DeviceWarnAvg,
  DeviceWarnInstance,
  ControllerFolder,
  SingleKeyIcon,
  SwitchHandler,
  ControllerPeriod,
  ControllerTiming,
  ControllerInfo,
  ControllerPeriodSmall,
  ControllerTimingSmall,
  ControllerMenuOptBtn,
  ControllerMenuOptGroup,
  LinkageEquipment01,
  LinkageEquipment02,
  Threshold,
  IconLinkage,
  IconLinkageFill,
  IconMoreThreshold,
  LinkageBtnIcon,
  ControlGroupBtnIcon,
  FloatGroup,
  FloatAdd,
  FloatLog,
  StatusFinish,
  StatusPending,
  StatusCancel,
  StatusDelay,
  BarnWeight,
  BarnTemp,
  BarnDevice,
  BarnQR,
  BarnDel,
  BarnEdit,
} as const;
