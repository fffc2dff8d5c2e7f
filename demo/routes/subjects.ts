// Farms and devices are followed, liked and commented on alike, and their people hear of it.
import { type News, tell } from "../news";
import type { Call } from "../route";
import type { Device } from "../world/devices";
import type { Farm } from "../world/farms";

export interface Subject {
  kind: "farm" | "device";
  noun: string;
  name: string;
  owner_id: string | null;
  followers: string[];
  liked_by: string[];
  /** The ids by which a message leads to it. */
  about: object;
}

export function farmAsSubject({ id, farm_name, owner_id, followers, liked_by }: Farm): Subject {
  return { kind: "farm", noun: "农场", name: farm_name, owner_id, followers, liked_by, about: { farm_id: id } };
}

export function deviceAsSubject({ device_id, device_type, name, owner_id, followers, liked_by }: Device): Subject {
  const about = { device_id, device_type };
  return { kind: "device", noun: "设备", name: name ?? device_id, owner_id, followers, liked_by, about };
}

/** Adds the caller to a list. Its owner hears of it only when the caller is new there. */
export function join({ demo, user }: Call, members: string[], owner: string | null, news: News) {
  if (members.includes(user.user_id)) return;
  members.push(user.user_id);
  tell(demo, [owner], { ...news, from: user });
}

export function follow(call: Call, { kind, noun, name, owner_id, followers, about }: Subject) {
  join(call, followers, owner_id, { kind: `${kind}Follow`, message: `关注了您的${noun}「${name}」`, about });
}

export function like(call: Call, { kind, noun, name, owner_id, liked_by, about }: Subject) {
  join(call, liked_by, owner_id, { kind: `${kind}Like`, message: `赞了您的${noun}「${name}」`, about });
}
