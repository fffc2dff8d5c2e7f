/** Pushes name ids and numbers as they please: the same field comes as a number or as text. */
type Loose = string | number;

/** What a push says. Which fields it has depends on its `code`. */
export interface PushPayloadRecord {
  code?: Loose;
  device_id?: Loose;
  node_id?: Loose;
  gateway_id?: Loose;
  /** The output of a controller. */
  route?: Loose;
  status?: Loose;

  session_id?: Loose;
  /** A letter: its sender's name and picture, then the fields of `PrivateLetterRecord`. */
  nick_name?: string;
  head_picture?: string;
  content?: string;
  create_at?: Loose;
  parameter?: string;
  target_user_id?: Loose;

  rtmp_pull_url?: string;
  /** In minutes. */
  live_time_duration?: Loose;
  /** In epoch seconds. */
  start_time?: Loose;

  /** A task. */
  item_id?: Loose;
  farm_plan_id?: Loose;
  farm_id?: Loose;

  /** A letter; or a policy, and its web address. */
  id?: Loose;
  href?: string;
}

/** How an order to a node ended. */
export type NodeStatusRecord = Pick<PushPayloadRecord, "node_id" | "gateway_id" | "status">;

/** A live stream that has begun. */
export interface LiveStartRecord {
  device_id: string;
  /** In minutes. */
  live_time_duration: number;
  /** In epoch milliseconds. */
  start_time: number;
}
