// AppCommon: the one door through which screens reach the common services.

export * as Constants from "./constants";
export { DeepLinkManager } from "./DeepLinkManager";
export { type AppEvents, emit, listen, useAppEvent } from "./events";
export { hideLoading, message, showLoading, success, systemAlert, toast, withLoading } from "./feedback";
export { GeoJsonUtil } from "./GeoJsonUtil";
export * from "./geo";
export * from "./layout";
export { parseList } from "./loading/parseList";
export { useInFlight } from "./loading/useInFlight";
export { type Loaded, useLoad } from "./loading/useLoad";
export { useOptimisticSwitch } from "./loading/useOptimisticSwitch";
export { type PagedRows, usePagedList } from "./loading/usePagedList";
export { usePressGuard } from "./loading/usePressGuard";
export * from "./navigation";
export { type Observable, observable, useObservable } from "./observable";
export { PhoneInfo } from "./PhoneInfo";
export { NotificationService } from "./push/NotificationService";
export * from "./request";
export { shareToWechat, type WechatWebpageShare } from "./shareToWechat";
export { SocketClient, type SocketMessage, SocketState } from "./socket/SocketClient";
export { SocketServices } from "./socket/SocketServices";
export * from "./theme";
export { useLatest } from "./useLatest";
export * as Utils from "./utils";
export * from "./utils/overlays";
export { Validations } from "./Validations";
export { WidgetSharedDataManager } from "./WidgetSharedDataManager";
