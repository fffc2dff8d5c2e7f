import { useEffect } from "react";
import type {
  BarrageEntry,
  CommentRecord,
  CommentTarget,
  DeviceRecord,
  FarmRecord,
  LinkageRecord,
  LiveStartRecord,
  NodeStatusRecord,
  PushPayloadRecord,
} from "@/records";
import { useLatest } from "./useLatest";

/** Every event of the app with its payload. */
interface AppEvents {
  /** Push: a node has switched its output. */
  sensor_control_status_change: NodeStatusRecord;
  /** Push: a node has taken over its functions. */
  sensor_config_status_change: NodeStatusRecord;
  /** Push: a private letter has arrived. */
  newPrivateLetter: PushPayloadRecord;
  /** Push: a camera has begun to send. */
  live_stream_ready: LiveStartRecord;
  /** Push: a camera has stopped sending. */
  live_stream_end: Pick<PushPayloadRecord, "device_id">;
  /** Push: an output of a controller has a new state. */
  c_control_callback: PushPayloadRecord;
  /** The socket is logged in again after a loss: unlike the system's word, that proves that the server is in reach. */
  connectionRestored: undefined;
  /** A write was refused, or its answer was lost: what the screens show may no longer hold. */
  writeFailed: undefined;

  /** A farm was created or changed: lists of farms load again. */
  updateFarmSwitchPage: undefined;
  /** A farm was shared, withdrawn, liked or submitted for audit: the maps and its public page follow. */
  farmChanged: { farmID: string; patch: Partial<FarmRecord> };
  /** A device was bound or unbound: the device tab counts again. */
  refresh_device_manager: undefined;
  /** A node was bound or unbound: the gateway's page loads its nodes again. */
  refresh_gateway_binded_nodelist: undefined;
  /** A device was renamed: its row in a list of devices follows. */
  updateDeviceList: { device_id: string; patch: Partial<DeviceRecord> };
  /** A control group was created or changed: lists of groups load again. */
  ControlListRefresh: undefined;
  /** Devices were added to a control group, or a user was authorised on it: its page loads them again. */
  refreshGroupDetail: undefined;
  refreshGroupAuthList: undefined;
  /** A linkage rule was created, or changed by a patch: the list of rules follows, and loads again. */
  LinkageListRefresh: { id: string; patch: Partial<LinkageRecord> } | undefined;
  /** A device's forewarning rule was created, changed or deleted: its list of rules loads again. */
  refresh_device_forewarn_list: undefined;
  /** So many unread warnings of a device were marked read or deleted. */
  warn_read_count_reduce: number;
  /** The buttons or groups of a controller were changed on a group's page: its panel loads again. */
  refreshControllerDetail: undefined;
  /** A comment was deleted in its detail sheet. */
  refresh_comment_list: undefined;
  /** The user wrote or deleted a comment or a reply: the first comments and their count load again. */
  commentsChanged: undefined;
  /** A comment was liked, or no longer is: it changes wherever it is shown. */
  commentPraised: { type: CommentTarget["type"]; id: string; patch: Partial<CommentRecord> };
  /** The picture behind a device's page was tapped at this point of the screen. */
  device_monitor_background_press: { device_id: string; pageX: number; pageY: number };
  /** A task was finished, moved, voided, recovered or deleted: the home tab's card counts again. */
  taskChanged: undefined;
  /** A channel was renamed, pinned or joined: the list of channels loads again. */
  update_channel_list: undefined;
  /** A text that ran across a video has left the screen. */
  onStateToOutsideScreen: BarrageEntry;
  /** A growth report was created or changed: the list of reports loads again. */
  onNewGrowthAnalysisSaved: undefined;
  /** A barn was created or changed: the list of barns loads again, and so does its monitor. */
  refresh_barn_list: undefined;
  refresh_barn_monitor: undefined;
  /** A run was started or stopped in a barn's monitor: the list below must not offer to start it again. */
  barnRunChanged: undefined;
  /** The stored points of the map were cleared: the map forgets those it shows. */
  reset_discovery_map: undefined;
}

type EventName = keyof AppEvents;
type Listener<Name extends EventName> = (payload: AppEvents[Name]) => void;
type Payload<Name extends EventName> = undefined extends AppEvents[Name] ? [AppEvents[Name]?] : [AppEvents[Name]];

const listeners = new Map<EventName, Set<Listener<never>>>();

/** Calls the listener for each event of that name, until the returned function is called. */
export function listen<Name extends EventName>(name: Name, listener: Listener<Name>): () => void {
  const ofName = listeners.get(name) ?? new Set();
  listeners.set(name, ofName.add(listener));
  return () => void ofName.delete(listener);
}

/** Tells everybody who listens, at once. */
export function emit<Name extends EventName>(name: Name, ...[payload]: Payload<Name>): void {
  for (const listener of [...(listeners.get(name) ?? [])]) listener(payload as never);
}

/** Tells whether a write went through, and if it did, tells everybody who listens. */
export async function emitIfDone(name: "commentsChanged" | "taskChanged", written: Promise<unknown>): Promise<boolean> {
  const done = Boolean(await written);
  if (done) emit(name);
  return done;
}

/** Listens for as long as the component is mounted. */
export function useAppEvent<Name extends EventName>(name: Name, listener: Listener<Name>): void {
  const latest = useLatest(listener);
  useEffect(() => listen(name, (payload) => latest.current(payload)), [name, latest]);
}
