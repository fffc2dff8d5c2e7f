import { navigate, type ParamsOf, type RouteName } from "@/common/navigation";

/** The routes that have no screen yet and open `UnfinishedPage`. A test keeps this list in step with the route table. */
export const unfinished: RouteName[] = [
  // Kit

  // Maps

  // Device monitoring and data
  "QRCode",
  "AnnualCumulativeTemperature",
  "DeviceImageList",
  "Statistics",
  "Statistics2",
  "DeviceLatestChartDetail",
  "DeviceStatChartDetail",
  "DeviceMeasuring",
  "DeviceBatteryAndSignalAnalyse",

  // Device setup
  "HardwareTest",
  "QRCodeScanner",
  "BindedNodeList",
  "EsptouchConfig",
  "NodeFeatureList",
  "NodeFeatureConfig",
  "ZFeatureList",
  "ZFeatureConfig",
  "DeviceDetail",
  "DeviceLog",
  "DeviceLocationScene",
  "DeviceAuthManager",
  "DeviceAuthing",
  "PlatformStatusManage",

  // Farms and lands
  "FarmDetail",
  "FarmReview",
  "FarmDevices",
  "BindDeviceToFarm",
  "FarmDeviceManager",
  "FarmCrops",
  "AddCrop",
  "CropTypeList",
  "FarmLands",
  "LandDetail",
  "LandCrop",
  "LandCropSelector",
  "LandDeviceSelector",

  // Home and boards
  "BoardManager",
  "BoardEditor",
  "ChartTypeSelect",
  "ChartConfig",
  "DeviceFilter",
  "DailyWeatherDetail",
  "HourlyWeatherDetail",
  "FarmWarning",
  "WarnStatDetail",
  "LandStatList",
  "DeviceTypeStatList",
  "TraceVisitStatDetail",
  "FarmShareStatDetail",
  "FarmVisitStatDetail",

  // Forewarnings
  "AddLandForewarning",
  "LandForewarnAudienceSelector",
  "ForewarningPushList",
  "WarnTemplateSelector",
  "ThresholdType",
  "InstantWarnThresholdForm",
  "WarningValSetting",
  "ReferenceDevice",
  "DeviceForewarningList",
  "DeviceWarnAudienceSelector",
  "AddDeviceForewarning",
  "DeviceForewarningLog",
  "DateSelectModal",

  // Remote control and linkage
  "ControllerDetail",
  "ControllerButtonConfig",
  "ControllerIOConfig",
  "ControllerButtonSelectPage",
  "ControllerGroupDetail",
  "ControllerOperationLog",
  "ControlGroup",
  "ControlGroupDeviceSelector",
  "ControlGroupAuthing",
  "LinkageProfile",
  "LinkageDeviceSelector",
  "LinkageLog",
  "IntelligenceControl",
  "IntelligenceRegionManage",
  "IntelligenceRegionDevice",
  "LinkageControlList",
  "LinkageControlDetail",
  "LinkageControlEdit",

  // Messages and media
  "MessageCenter",
  "MessageList",
  "PrivateLetter",
  "ChatRoom",
  "Contacts",
  "CommentList",
  "CommentDetail",
  "PersonalInfo",
  "ShareConfig",
  "VideoPage",
  "Collection",
  "LiveRoom",
  "LiveRecord",
  "ChannelList",
  "ChannelSearch",
  "ChannelRoom",
  "ChannelInfo",

  // Tasks and production plans
  "TaskList",
  "TaskDetail",
  "TaskFinishCommit",
  "TaskFeedbackDetail",
  "ProductionList",
  "ProductionDetail",

  // Crop models and curing barns
  "Tools",
  "GrowthAnalysisList",
  "GrowthAnalysis",
  "GrowthAnalysisConfig",
  "TobaccoLandList",
  "TobaccoModelAnalysis",
  "TobaccoLandPhoto",
  "BarnList",
  "BarnMonitor",
  "BarnEditor",
  "BarnDeviceSelect",
  "BarnLog",
  "BarnChart",
];

/** The one button of an unfinished page that stands on the way to a finished one. It goes with the route's entry above. */
export const waysOn: { [Name in RouteName]?: { title: string; go(params: ParamsOf<Name>): void } } = {
  DeviceDetail: {
    title: "查看设备数据",
    go: ({ deviceID, deviceType }) =>
      navigate("DeviceMonitor", { device: { device_id: deviceID, device_type: deviceType } }),
  },
};
