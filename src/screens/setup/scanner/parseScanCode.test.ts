import { expect, test } from "vitest";
import { parseScanCode } from "./parseScanCode";

const label = (device_id: unknown, device_type: unknown = 5) => JSON.stringify({ device_id, device_type });
const card = (user_id: unknown) => `kolmira://owner_info ${JSON.stringify({ nick_name: "禾", user_id })}`;
const node = { kind: "deviceLabel", label: { device_id: "D1", device_type: 5 } };

test.each([
  [`TAVRO_${label("D1")}`, { kind: "consoleLogin", token: `TAVRO_${label("D1")}` }],
  [card("42"), { kind: "userCard", card: { nick_name: "禾", user_id: "42" } }],
  ['KOLMIRA://Owner_Info{"user_id":0,"phone":"13800000002"}', { kind: "userCard", card: { user_id: 0 } }],
  [label("D1", "05"), node],
  [`{产品}\r\n编号 ${label("D1")}`, node],
  [`{\u2028${label("D1")}`, node],
  ['{"device_id":7,"device_type":4,"sn":"S"}', { ...node, label: { device_id: "7", device_type: 4, sn: "S" } }],
  ['{"device_id":"D1","device_type":5,"name":{"toString":1},"sn":[{}]}', node],
  ['kolmira://owner_info {"user_id":7,"nick_name":{"toString":1}}', { kind: "userCard", card: { user_id: 7 } }],
])("reads %j", (text, code) => expect(parseScanCode(text)).toEqual(code));

test.each(["", "春种一粒粟", " tavro_ok", `${label("D1")}\n`, '{"device_id":"D1",\n"device_type":5}', label(""), "{}"])(
  "does not know %j",
  (text) => expect(parseScanCode(text).kind).toBe("unknown"),
);

test.each([
  "{device_id:1}",
  "kolmira://owner_info {",
  "kolmira://owner_info null",
  card(undefined),
  card(""),
  ...["../../user/exit", "a\\b", "a?b", "a#b", ".", "..", "..%2Fexit", "A".repeat(129), ["D1"]].flatMap((id) => [
    label(id),
    card(id),
  ]),
  ...["5/../1", "5x", "", 5.5, null].map((type) => label("D1", type)),
])("cannot read %j", (text) => expect(parseScanCode(text).kind).toBe("unreadable"));
