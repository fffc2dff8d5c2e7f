import type { WidgetWrite } from "./widgetFiles";

export const hasWidget = false;

/** A browser has no widget, so there is nothing to do. */
export const writeWidgetFile = (_name: string, _text: string): WidgetWrite => "done";
