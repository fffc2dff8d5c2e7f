// What any code may show above all screens. `Host` renders it.
import { type SystemAlertButton, showNativeAlert } from "@/platform/nativeAlert";
import { observable, useObservable } from "./observable";

interface Toast {
  kind: "failure" | "note" | "success";
  text: string;
}

export interface SystemAlert {
  title: string;
  message?: string;
  buttons: SystemAlertButton[];
}

export const shownToast = observable<Toast | undefined>(undefined);
/** One text for each piece of work that covers the screen; the newest shows. */
export const busyTexts = observable<string[]>([]);
/** The alerts that the app renders itself, where the platform has none; the oldest shows. */
export const ownAlerts = observable<SystemAlert[]>([]);

const toastOf = (kind: Toast["kind"]) => (text?: string | null) => {
  if (text) shownToast.set({ kind, text: String(text) });
};

/** Tells of a failure. Like its two siblings, it ignores an empty text. */
export const toast = toastOf("failure");
/** Shows a neutral note. */
export const message = toastOf("note");
/** Tells of a success. */
export const success = toastOf("success");

/** Covers the screen with the busy indicator. Calls are counted: each needs its own `hideLoading`. */
export function showLoading(text?: string): void {
  busyTexts.set([...busyTexts.get(), text || "请稍作等待"]);
}

/** Ends one `showLoading`. */
export function hideLoading(): void {
  busyTexts.set(busyTexts.get().slice(1));
}

/** Whether the busy indicator covers the screen. */
export const useIsBusy = () => useObservable(busyTexts).length > 0;

/** Shows the busy indicator until the work has ended, however it ends. */
export async function withLoading<T>(work: Promise<T>, text?: string): Promise<T> {
  showLoading(text);
  try {
    return await work;
  } finally {
    hideLoading();
  }
}

/** The system's own alert: it stands above every overlay and is never cancelled by a tap beside it. */
export function systemAlert(title: string, text?: string, buttons: SystemAlertButton[] = [{ text: "确定" }]): void {
  if (!showNativeAlert(title, text, buttons)) ownAlerts.set([...ownAlerts.get(), { title, message: text, buttons }]);
}

/** Asks with "否" and "是" in the system's own alert, and deletes for "是". */
export function askToDelete(title: string, text: string, remove: () => unknown): void {
  systemAlert(title, text, [
    { text: "否", style: "cancel" },
    { text: "是", style: "destructive", onPress: () => void remove() },
  ]);
}

/** Closes one of these alerts with one of its buttons; a second press finds it gone and does nothing. */
export function answerAlert(alert: SystemAlert, button: SystemAlertButton): void {
  if (!ownAlerts.get().includes(alert)) return;
  ownAlerts.set(ownAlerts.get().filter((other) => other !== alert));
  button.onPress?.();
}

/** Offers the back key to such an alert (its cancel or only button), then to the busy indicator. True when taken. */
export function hostBack(): boolean {
  const [alert] = ownAlerts.get();
  if (!alert) return busyTexts.get().length > 0;
  const way = alert.buttons.find((button) => button.style === "cancel" || alert.buttons.length === 1);
  if (way) answerAlert(alert, way);
  return true;
}
