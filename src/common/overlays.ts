// Launchers of the shared overlays. A callback runs only for a confirmed choice.
import type { TextInputProps } from "react-native";
import { navigate } from "./navigation";

/** The cancel button, then the confirm button, which is given the field's text when there is a prompt. */
export type AlertButtons = readonly [
  cancel?: { onPress?: () => void } | null,
  confirm?: { onPress?: (text?: string) => void } | null,
];

export interface AlertConfig {
  /** "确认" takes something away, and is red. */
  kind?: "danger";
  /** Adds a one-line text field with these settings. */
  prompt?: TextInputProps;
  /** The alert has gone, whatever closed it. The action of a pressed button has run by then. */
  onGone?: () => void;
}

export interface SheetAction {
  title: string;
  /** It takes something away, and is red. */
  kind?: "danger";
  color?: string;
}

export interface CalendarDay {
  year: number;
  /** 1 to 12. */
  month: number;
  day: number;
  /** The day's midnight in UTC, in epoch milliseconds. */
  timestamp: number;
  /** Such as "2021-03-07". */
  dateString: string;
}

/** Days are texts such as "2021-03-07". */
export interface DatePickerOptions {
  type?: "single" | "range";
  initDay?: string | null;
  start?: string | null;
  end?: string | null;
  minDate?: string | null;
  maxDate?: string | null;
}

export interface ClockTime {
  hour: number;
  minute: number;
}

export interface TimePickerOptions {
  type: "single" | "range";
  time1?: ClockTime | null;
  time2?: ClockTime | null;
}

/** Asks with "取消" and "确认"; a button's action runs after the alert has gone. */
export function alert(title: string, content?: string | null, buttons?: AlertButtons | null, config?: AlertConfig) {
  navigate("AlertModal", { title, content, buttons, config });
}

function ask(title: string, text: string, kind?: "danger"): Promise<boolean> {
  return new Promise((resolve) => {
    const refuse = () => resolve(false);
    alert(title, text, [{ onPress: refuse }, { onPress: () => resolve(true) }], { kind, onGone: refuse });
  });
}

/** Asks a question in the alert: true for "确认", false for every other way out. */
export const confirm = (text: string, title = "提示") => ask(title, text);

/** Like `confirm`, before something is deleted or given up. */
export const confirmRemoval = (text: string, title = "提示") => ask(title, text, "danger");

/** Offers a few actions; the callback runs after the sheet has gone. */
export function showActionSheet<Item extends SheetAction>(
  items: readonly Item[],
  cancelItem: SheetAction,
  callback?: (index: number, item: Item) => void,
) {
  navigate("ActionSheetModal", { items, cancelItem, callback: (index, item) => callback?.(index, item as Item) });
}

/** Offers one wheel for each column of texts, and answers with the chosen index of each. */
export function showWheelSheet(
  list: readonly (readonly string[])[],
  initIndex: readonly number[] | null | undefined,
  callback: (indexes: [first: number, ...others: number[]]) => void,
) {
  navigate("WheelSheetModal", { list, initIndex, callback: ([first = 0, ...others]) => callback([first, ...others]) });
}

/** Offers the items on one wheel, which starts at `current` or else at the first. */
export function chooseOne<Item>(
  items: readonly Item[],
  titleOf: (item: Item) => string,
  current: Item | null | undefined,
  callback: (item: Item, index: number) => void,
) {
  showWheelSheet([items.map((item) => titleOf(item))], [items.indexOf(current as Item)], ([index]) => {
    const item = items[index];
    if (item !== undefined) callback(item, index);
  });
}

/** Asks for a day or a span of days; a single day is both the first and the last. */
export function showDatePicker(params: DatePickerOptions, callback: (first: CalendarDay, last: CalendarDay) => void) {
  navigate("DatePicker", { ...params, callback });
}

/** Asks for a time of day or for two; the two are not compared. */
export function showTimePicker(params: TimePickerOptions, callback: (time1: ClockTime, time2: ClockTime) => void) {
  navigate("TimePicker", { ...params, callback });
}

/** Asks for a colour such as "#6BBF59". */
export function showColorPicker(params: { initColor?: string | null }, callback: (color: string) => void) {
  navigate("ColorPicker", { ...params, callback });
}
