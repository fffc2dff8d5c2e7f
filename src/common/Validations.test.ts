import { expect, test } from "vitest";
import { Validations } from "./Validations";

test.each<[keyof typeof Validations, passes: string[], fails: string[]]>([
  ["phone", ["13800000001"], ["12800000001", "1380000000", "138000000011", "138 0000001", "13800000001\n"]],
  ["passWord", ["Abc123", "a".repeat(12)], ["abc12", "a".repeat(13), "abc_123", "abc 123", "密码abc123"]],
  ["floatNumber", ["-0.5", "12"], [".5", "5.", "+5", "1.2.3", ""]],
  ["china", ["", "禾".repeat(30)], ["禾".repeat(31), "禾a"]],
  ["emoji", ["好😀", "好😀", "☀"], ["好天气"]],
])("%s", (name, passes, fails) => {
  expect([...passes, ...fails].filter((text) => Validations[name](text))).toEqual(passes);
});
