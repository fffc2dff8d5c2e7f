import { expect, test } from "vitest";
import type { FormFieldRecord } from "@/records/form";
import { validateForm } from "./validateForm";

const digits = { reg: "^\\d+$" };

test.each<[string, Partial<FormFieldRecord>, string | undefined]>([
  ["empty", { value: "" }, "请设置量程"],
  ["a stored 0", { value: 0 }, "请设置量程"],
  ["a typed 0", { value: "0", validation: digits }, undefined],
  ["only a default text", { property: { defaultValue: 15 } }, "请设置量程"],
  ["a kind that is not rendered", { component: "select" }, "请设置量程"],
  ["against the expression", { value: "1a", validation: digits }, "量程不正确"],
  ["a match somewhere inside", { value: "1a", validation: { reg: "\\d" } }, undefined],
  ["wrong but optional", { required: 0, value: "1a", validation: digits }, undefined],
  ["a broken expression", { value: "1", validation: { reg: "([" } }, undefined],
  ["no expression", { value: 7, validation: { reg: null } }, undefined],
])("%s", (_, field, fault) => {
  expect(validateForm([{ component: "input", name: "量程", required: 1, ...field }])).toBe(fault);
});

test("the first fault is the one told", () => {
  const form = [{ name: "量程", value: 1 }, { name: "地址" }, { name: "系数" }];
  expect(validateForm(form.map((field) => ({ ...field, required: 1 })))).toBe("请设置地址");
});
