export const DEFAULT_COLOR = "#6BBF59";

export const PRESET_COLORS = [
  { name: "灰色", value: "#999999" },
  { name: "浅绿", value: DEFAULT_COLOR },
  { name: "深绿", value: "#2B9A4E" },
  { name: "黄绿", value: "#CDD530" },
  { name: "青色", value: "#26E5C4" },
  { name: "蓝色", value: "#00A6ED" },
  { name: "红色", value: "#EB4E3D" },
];

/** 0 is red, 1 green, 2 blue. */
export type Channel = 0 | 1 | 2;

export const isColorText = (text?: string | null): text is string => /^#[\da-f]{6}$/i.test(text ?? "");

/** One component of a colour such as "#6BBF59", from 0 to 255. */
export const channelOf = (color: string, channel: Channel) =>
  Number.parseInt(color.slice(1 + 2 * channel, 3 + 2 * channel), 16);

/** The colour with one component replaced, in upper case. */
export function withChannel(color: string, channel: Channel, value: number): string {
  const digits = value.toString(16).padStart(2, "0");
  return (color.slice(0, 1 + 2 * channel) + digits + color.slice(3 + 2 * channel)).toUpperCase();
}
