// The kit: the one door through which screens reach the shared components.
export { Picture, type PictureProps } from "./base/Picture";
export { Press, type PressProps } from "./base/Press";
export { Text, type TextProps } from "./base/Text";
