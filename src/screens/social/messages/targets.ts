import { Constants, navigate, openDevice, parseJson, Utils } from "@/common";

const Code = Constants.NOTIFICATON_TYPE;

type Extra = Record<string, unknown>;
type Open = () => void;

/** A target that needs these fields of the message, as texts; without one of them there is none. */
function needing<Key extends string>(keys: Key[], open: (fields: Record<Key, string>) => void) {
  return (extra: Extra): Open | undefined => {
    if (keys.some((key) => Utils.isEmpty(extra[key]))) return undefined;
    return () => open(Object.fromEntries(keys.map((key) => [key, String(extra[key])])) as Record<Key, string>);
  };
}

const device = needing(["device_id", "device_type"], ({ device_id, device_type }) =>
  openDevice({ device_id, device_type: Number(device_type) }),
);

const onDevice = ({ device_id, device_type }: Record<"device_id" | "device_type", string>) =>
  ({ type: "device", deviceID: device_id, deviceType: Number(device_type) }) as const;

const TARGETS: [code: number, target: (extra: Extra) => Open | undefined][] = [
  [Code.FARM_SHARE, needing(["id"], ({ id }) => navigate("FarmDetail", { farmID: id }))],
  [Code.FARM_FOLLOW, needing(["farm_id"], ({ farm_id }) => navigate("FarmDetail", { farmID: farm_id }))],
  [
    Code.FARM_COMMENT,
    needing(["farm_id"], ({ farm_id }) => navigate("CommentList", { type: "farm", farmID: farm_id })),
  ],
  [
    Code.FARM_COMMENT_BACK,
    needing(["farm_id", "parent_review_id"], ({ farm_id, parent_review_id }) =>
      navigate("CommentDetail", { type: "farm", farmID: farm_id, messageID: parent_review_id }),
    ),
  ],
  [Code.DEVICE_SHARE, device],
  [Code.DEVICE_FOLLOW, device],
  [Code.DEVICE_WARNING_OCCUR, device],
  [Code.DEVICE_COMMENT, needing(["device_id", "device_type"], (fields) => navigate("CommentList", onDevice(fields)))],
  [
    Code.DEVICE_COMMENT_BACK,
    needing(["device_id", "device_type", "message_id"], (fields) =>
      navigate("CommentDetail", { ...onDevice(fields), messageID: fields.message_id }),
    ),
  ],
  [Code.ANNOUAL_REPORT, needing([], () => navigate("AnnualReport"))],
  [
    Code.RECEIVE_NEW_TASK,
    needing(["item_id", "farm_plan_id"], ({ item_id, farm_plan_id }) =>
      navigate("TaskDetail", { taskInfo: { id: item_id, farm_plan_id } }),
    ),
  ],
];

/** The function that opens what a message is about; nothing where its `extra` names no such thing. */
export function messageTarget(text: string | null | undefined): Open | undefined {
  const extra = (parseJson(text) ?? {}) as Extra;
  const [, target] = TARGETS.find(([code]) => String(code) === extra.code) ?? [];
  return target?.(extra);
}
