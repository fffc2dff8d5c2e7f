import { NavigationServices } from "@/common";
import type { ChannelRecord } from "@/records";

/** Hands the open channel's new name or pin to its room and its information. */
export function updateOpenChannel(channel: ChannelRecord) {
  NavigationServices.refresh("ChannelRoom", { channel });
  NavigationServices.refresh("ChannelInfo", { channel });
}
