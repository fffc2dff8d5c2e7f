// AppCommon: the one door through which screens reach the common services.
export { type AppEvents, emit, listen, useAppEvent } from "./events";
export { hideLoading, message, showLoading, success, systemAlert, toast, withLoading } from "./feedback";
export * from "./layout";
export { usePressGuard } from "./loading/usePressGuard";
export { type Observable, observable, useObservable } from "./observable";
export * from "./theme";
export { useLatest } from "./useLatest";
