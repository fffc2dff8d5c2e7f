import { memo } from "react";
import { navigate } from "@/common";
import { FirstComments } from "@/components/conversation";
import type { DeviceRef } from "@/records";

const targetOf = ({ device_id, device_type }: DeviceRef) =>
  ({ type: "device", deviceID: device_id, deviceType: device_type }) as const;

export const openComments = (device: DeviceRef) => navigate("CommentList", targetOf(device));

/** The first comment on the device, and the way to all of them. */
export const CommentBlock = memo(function CommentBlock({ device }: { device: DeviceRef }) {
  return <FirstComments title="设备评论" target={targetOf(device)} count={1} empty="暂无评论" />;
});
