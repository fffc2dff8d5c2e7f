// AppCommon: the one door through which screens reach the common services.

export * as Provisioning from "@/platform/provisioning";
export { vibrate } from "@/platform/vibration";
export * from "./api";
export { askForText } from "./askForText";
export * from "./collected";
export * as Constants from "./constants";
export { copy } from "./copy";
export { DeepLinkManager } from "./DeepLinkManager";
export { bakedHours } from "./device/bakePhase";
export { getDataTypeName } from "./device/dictionaries";
export { openDevice, openIfAllowed } from "./device/openDevice";
export { createPanoramaShare, panoramaSharePage } from "./device/panoramaShare";
export { reportsPercent } from "./device/readings";
export { deviceAddress, deviceStatusText, isSilent } from "./device/texts";
export { useDictionaries } from "./device/useDictionaries";
export { emit, emitIfDone, listen, useAppEvent } from "./events";
export { announceFarmChange, useFarmChanges } from "./farm/changes";
export {
  defaultFarmOf,
  isCurrentFarm,
  pickDefaultFarm,
  refreshCurrentFarm,
} from "./farm/currentFarm";
export { farmName } from "./farm/farmName";
export { saveFarmSharing, shareFarmToWechat } from "./farm/sharing";
export {
  askToDelete,
  hideLoading,
  message,
  showLoading,
  success,
  systemAlert,
  toast,
  useIsBusy,
  withLoading,
} from "./feedback";
export { GeoJsonUtil } from "./GeoJsonUtil";
export * from "./geo";
export { toSettingsPage } from "./geo/location";
export { heldFinger } from "./heldFinger";
export * as Utils from "./helpers";
export * from "./layout";
export { LatestRequest } from "./loading/LatestRequest";
export { mergeChanges } from "./loading/mergeChanges";
export { parseList } from "./loading/parseList";
export { useChat } from "./loading/useChat";
export { type Filter, useFilter } from "./loading/useFilter";
export { useInFlight } from "./loading/useInFlight";
export { silently, useCover } from "./loading/useKeyedLoader";
export { type Load, type Loaded, useLoad } from "./loading/useLoad";
export { useNextTries } from "./loading/useNextTries";
export { useOnceInDoubt } from "./loading/useOnceInDoubt";
export { type PagedRows, usePagedList } from "./loading/usePagedList";
export { usePressGuard } from "./loading/usePressGuard";
export { formOfAnswer, formOfRow, useRecordForm } from "./loading/useRecordForm";
export { useScript } from "./loading/useScript";
export { useTicks } from "./loading/useTicks";
export { useWhenLoaded } from "./loading/useWhenLoaded";
export { clearMapCache, type MapCacheTexts, readMapCache, writeMapCache } from "./mapCache";
export { downloadAndTell } from "./media/download";
export { PHOTO_SOURCES, pickPhoto } from "./media/picker";
export * from "./navigation";
export { observable, useObservable } from "./observable";
export { openMessageCategory } from "./openMessageCategory";
export { openPolicy } from "./openPolicy";
export { useIsLandscape, useOrientation } from "./orientation";
export * from "./overlays";
export { PhoneInfo } from "./PhoneInfo";
export { NotificationService } from "./push/NotificationService";
export { fetchUnreadCounts, hasMessageNotRead, refreshUnreadFlag } from "./refreshUnreadFlag";
export * from "./request";
export { shareToWechat, type WechatWebpageShare, wechatThumbnail } from "./shareToWechat";
export { SocketClient, type SocketMessage, SocketState } from "./socket/SocketClient";
export { SocketServices } from "./socket/SocketServices";
export { serverNow } from "./socket/serverClock";
export { holdStatusBar } from "./statusBar";
export * from "./theme";
export { checkUpdateOnRequest } from "./update/nativeUpdate";
export { useIsMounted } from "./useIsMounted";
export { useLatest } from "./useLatest";
export { isPlainId, isWebAddress } from "./utils/addresses";
export { letScreenAnswer } from "./utils/calls";
export {
  clockText,
  DAY,
  daySpan,
  daysAfter,
  dayText,
  HOUR,
  minuteOfDay,
  parseDate,
  weekText,
} from "./utils/dates";
export { clamp, counted, numberOf, twoDigits } from "./utils/numbers";
export { compareTexts, messageOf, parseJson, plainFieldsOf, rowsOf } from "./utils/values";
export { Validations } from "./Validations";
export { WidgetSharedDataManager } from "./WidgetSharedDataManager";
