import { navigate } from "@/common";
import { CountBar } from "@/components";
import type { DeviceRef } from "@/records";
import { openComments } from "./blocks/CommentBlock";
import type { Relation } from "./useRelation";

/** The counts of praises, followers and comments. */
export function BottomBar({ device, relation }: { device: DeviceRef; relation: Relation }) {
  const { device_id, device_type } = device;
  const { has_praise, praise_count, notice_user_count, message_count } = relation.state;
  const openFans = () => navigate("Contacts", { title: "关注", type: "device_fans", device_id, device_type });

  return (
    <CountBar
      label="设备互动"
      failed={relation.failed}
      praised={has_praise === 1}
      praises={{ count: praise_count, onPress: relation.togglePraise }}
      fans={{ count: notice_user_count, onPress: openFans }}
      comments={{ count: message_count, onPress: () => openComments(device) }}
    />
  );
}
