import type { FarmRecord, PushPayloadRecord } from "@/records";
import { currentUserId, setDefaultFarm, store } from "@/store";
import { fetchFarm } from "../api/farms";
import { NOTIFICATON_TYPE as Code } from "../constants/pushCodes";
import { withLoading } from "../feedback";
import { NavigationServices, present } from "../navigation/NavigationServices";
import { openMessageCategory } from "../openMessageCategory";
import { openPolicy } from "../openPolicy";
import { isPlainId, isWebAddress } from "../utils/addresses";
import { liveStreamOf } from "./liveStream";

type Tap = (payload: PushPayloadRecord) => unknown;

function messageList(type: number): Tap {
  return () => NavigationServices.getCurrentRouteName() !== "MessageList" && openMessageCategory(type);
}

const openChat: Tap = ({ session_id, target_user_id, nick_name }) => {
  if (!isPlainId(target_user_id) || (session_id && !isPlainId(session_id))) return;
  NavigationServices.push("ChatRoom", {
    session_id: session_id ? String(session_id) : undefined,
    target_name: String(nick_name ?? ""),
    target_user_id: String(target_user_id),
  });
};

const openLiveRoom: Tap = (payload) => {
  const stream = liveStreamOf(payload);
  if (!stream) return;
  const { start, camera1, camera2 } = stream;
  present("LiveRoom", { roomInfo: { ...start, camera1, camera2, status: 1 } });
};

const openRecordings: Tap = ({ device_id }) => {
  if (isPlainId(device_id)) present("LiveRecord", { device_id: String(device_id) });
};

const openController: Tap = ({ device_id }) => {
  if (isPlainId(device_id)) present("ControllerDetail", { deviceID: String(device_id) });
};

const openNewPolicy: Tap = ({ id, href }) => {
  if (isPlainId(id) && isWebAddress(href)) openPolicy({ id, href });
};

const openTask: Tap = async ({ item_id, farm_plan_id, farm_id, target_user_id }) => {
  const isForThisUser = () => String(target_user_id) === String(currentUserId());
  if (!isPlainId(item_id) || !isPlainId(farm_plan_id) || !isPlainId(farm_id) || !isForThisUser()) return;

  // An owner's rights on a task count only while its farm is the current one.
  const farm = await withLoading(listedFarm(String(farm_id)));
  if (!isForThisUser()) return;
  if (farm) store.dispatch(setDefaultFarm(farm));
  present("TaskDetail", {
    taskInfo: { id: String(item_id), farm_plan_id: String(farm_plan_id) },
    farmID: String(farm_id),
  });
};

/** A farm's details in the form in which lists give a farm. */
async function listedFarm(id: string): Promise<FarmRecord | null> {
  const { code, data } = await fetchFarm(id);
  if (code !== 200 || !data) return null;
  const { address, area, audit_status, farm_name, gpsx, gpsy, image_url, principal_phone, share, unit_name } = data;
  const unchanged = {
    address,
    area,
    audit_status,
    farm_name,
    gpsx,
    gpsy,
    image_url,
    principal_phone,
    share,
    unit_name,
  };
  return { ...unchanged, id, owner: data.is_owner, principal: data.principal_name };
}

const TAPS: [codes: number[], tap: Tap][] = [
  [[Code.FARM_FOLLOW], messageList(1)],
  [[Code.DEVICE_PRAISE, Code.DEVICE_COMMENT_PRAISE, Code.FARM_PRAISE, Code.FARM_COMMENT_PRAISE], messageList(2)],
  [[Code.DEVICE_COMMENT, Code.DEVICE_COMMENT_BACK, Code.FARM_COMMENT_BACK, Code.FARM_COMMENT], messageList(3)],
  [[Code.FARM_SHARE], messageList(4)],
  [[Code.LAND_WARNING], messageList(7)],
  [[Code.DEVICE_WARNING_CONFIG, Code.DEVICE_WARNING_OCCUR], messageList(8)],
  [[Code.PEST], messageList(11)],
  [[Code.STOCK_WARNING], messageList(12)],
  [[Code.PRIVATE_LETTER], openChat],
  [[Code.LIVE_READY], openLiveRoom],
  [[Code.LIVE_RECORD_UPLOAD_SUCCESS], openRecordings],
  [[Code.RECEIVE_NEW_TASK], openTask],
  [[Code.C_CONTROL_STATUS, Code.C_CONFIG_SUCCESS, Code.C_ONLINE_STATUS], openController],
  [[Code.NEW_POLICY], openNewPolicy],
];

/** Opens the screen that a tapped notification names, if it names one and somebody is signed in. */
export async function handlePushTap(payload: PushPayloadRecord): Promise<void> {
  if (!store.getState().common.hasSignedIn) return;
  const [, tap] = TAPS.find(([codes]) => codes.includes(Number(payload.code))) ?? [];
  await tap?.(payload);
}
