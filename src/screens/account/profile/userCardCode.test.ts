import { expect, test } from "vitest";
import { userCardCode } from "./userCardCode";

test.each([
  [{ user_id: "42", phone: "13800000042", nick_name: "小农户" }, '{"nick_name":"小农户","user_id":"42"}'],
  [{ user_id: 42 }, '{"user_id":42}'],
  [{ user_id: "42", nick_name: null }, '{"nick_name":null,"user_id":"42"}'],
])("the card of %j", (user, body) => expect(userCardCode(user)).toBe(`kolmira://owner_info ${body}`));
