import type { WithDevices } from "./devices";
import type { WithFarms } from "./farms";
import { inTurn, range } from "./lists";
import { DAY, HOUR, MINUTE } from "./time";
import { MAIN_USER, NEIGHBOUR, ROBOT } from "./users";

/** A private letter. All letters between two users share one session. */
export interface Letter {
  id: string;
  session_id: string;
  from: string;
  to: string;
  content: string;
  /** Of the share robot's notices: a JSON text that says what was shared, and where it lies. */
  parameter?: string;
  create_at: number;
  read: boolean;
}

type Draft = Pick<Letter, "from" | "content" | "parameter" | "create_at"> & { read?: boolean };

const TALK = [
  "你们那边蓝莓开始上色了吗？",
  "刚开始，今年比去年早了一个星期。",
  "棚里夜温控制在多少？我这边总是偏低，想再加一层保温被试试。",
  "十二度上下。",
  "好的，回头把数据分享给你看看。",
];
const GREETINGS = ["请问监测仪是在哪里买的？", "周末方便去农场参观吗？", "谢谢，已经收到了。", "番茄苗还有富余的吗？"];

/** The main user's session with one partner. */
const session = (partner: string, drafts: Draft[]): Letter[] =>
  drafts.map((draft, index) => ({
    id: `M${partner}-${index + 1}`,
    session_id: `S${partner}`,
    to: draft.from === partner ? MAIN_USER : partner,
    read: true,
    ...draft,
  }));

/** Gaps of one and of three minutes in turn; the last letter is unread. */
function talkWithNeighbour(world: WithFarms & WithDevices): Draft[] {
  const drafts = range(0, world.large ? 2024 : 24).map((back) => ({
    from: back % 2 ? MAIN_USER : NEIGHBOUR,
    content: inTurn(TALK, 4 - back),
    create_at: world.seededAt - (5 + 2 * back - (back % 2)) * MINUTE,
    read: back > 0,
  }));
  return drafts.reverse();
}

function robotNotices(world: WithFarms & WithDevices): Draft[] {
  const { id: farm_id, farm_name, gpsx, gpsy } = world.farm("F6");
  const { device_id, device_type, name, gps_x, gps_y } = world.device("D011201");
  const device = { type: 2, device_id, device_type, location_longitude: gps_x, location_latitude: gps_y };
  return [
    { content: "有新的共享", parameter: "{oops" },
    { content: `云朵共享了农场「${farm_name}」`, parameter: JSON.stringify({ type: 1, farm_id, gpsx, gpsy }) },
    { content: `云朵共享了设备「${name}」`, parameter: JSON.stringify(device) },
  ].map((notice, index) => ({ ...notice, from: ROBOT, create_at: world.seededAt - (2 - index) * DAY - HOUR }));
}

/** Oldest first. */
export function seedLetters(world: WithFarms & WithDevices): Letter[] {
  const greetings = [5, 7, ...range(10, 60)].flatMap((n, index) =>
    session(String(n), [
      { from: String(n), content: inTurn(GREETINGS, n), create_at: world.seededAt - (index + 1) * 19 * HOUR },
    ]),
  );
  return [...session(NEIGHBOUR, talkWithNeighbour(world)), ...session(ROBOT, robotNotices(world)), ...greetings].sort(
    (a, b) => a.create_at - b.create_at,
  );
}
