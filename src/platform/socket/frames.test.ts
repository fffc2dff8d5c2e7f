import { expect, test } from "vitest";
import { decodeServerMessage, encodeClientMessage } from "./frames";

// The bytes are written out by hand: the demo service shares our codec and could not show a fault in it.
const hex = (bytes: Uint8Array) => Buffer.from(bytes).toString("hex");
const field = (tag: string, content: string) => tag + (content.length / 2).toString(16).padStart(2, "0") + content;
const frame = (type: string, payload: string) => field("0a", hex(Buffer.from(type))) + field("12", payload);
const decoded = (text: string) => decodeServerMessage(Buffer.from(text, "hex"));

test("a given 0 is sent, an absent field is not, and a long number keeps every digit", () => {
  expect(hex(encodeClientMessage("S10003", { userId: "1", fromType: 0 }))).toBe(frame("S10003", "0a01311800"));
  expect(hex(encodeClientMessage("CU002", { content: "禾", randomNum: 2 ** 40 + 1 }))).toBe(
    frame("CU002", "1a03e7a6be20818080808020"),
  );
});

test.each([
  ["a negative number", frame("S10003", "08ffffffffffffffffff01"), { status: -1 }],
  ["absent fields", frame("S10004", ""), { status: 0, roomOwner: null }],
  ["fields of a newer server", frame("S10003", "4a01415d000000000801"), { status: 1 }],
  [
    "a list of records",
    frame("CU006", "1a01432203" + "0a0131" + "2200"),
    { channelId: "C", channelMemberList: [{ userId: "1", userName: "" }, { userId: "" }] },
  ],
])("reads %s", (_, bytes, message) => expect(decoded(bytes)).toMatchObject({ message }));

test.each([
  ["an unknown type", frame("S99999", "")],
  ["a cut-off text", frame("S20004", "120541")],
  ["a text in place of a number", frame("S10003", "0a0141")],
])("refuses %s", (_, bytes) => expect(() => decoded(bytes)).toThrow());
