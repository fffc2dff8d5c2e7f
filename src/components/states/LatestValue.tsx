import { createContext, use } from "react";
import { isSilent } from "@/common/device/texts";
import { Text, type TextProps } from "../base/Text";

/** Gives the `status` of a device to all the `LatestValue`s inside. */
export const DeviceStatus = createContext<string | null | undefined>(undefined);

/** A value that a device has reported: strong while the device is there, thin and dim once it is silent. */
export function LatestValue(props: Omit<TextProps, "tone" | "bold">) {
  const old = isSilent(use(DeviceStatus));
  return <Text {...props} tone={old ? "textSub" : "textMain"} bold={!old} />;
}
