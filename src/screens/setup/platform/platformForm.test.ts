import { expect, onTestFinished, test, vi } from "vitest";
import { bodyOf, complaintAbout, dayOf, formOf, warrantyOf } from "./platformForm";

const SHIPPED = { platform_status: 0, start_qa_time: 1709600000, qa_time_period: 2 };

test.each([
  ["2.55", "2.5"],
  ["3.", "3."],
  ["12ab3", "12"],
  ["1..2", "1."],
  [".5", ""],
  ["两年", ""],
])("the warranty %s stays as %j", (typed, kept) => expect(warrantyOf(typed)).toBe(kept));

test.each([
  [{}, "平台状态不能为空"],
  [{ platform_status: 9 }, "平台状态不能为空"],
  [{ platform_status: 2, start_qa_time: 0 }, "出货时间不能为空"],
  [{ ...SHIPPED, qa_time_period: 0 }, "质保年限不能为空"],
  [{ ...SHIPPED, qa_time_period: "两年" }, "质保年限不能为空"],
  [{ platform_status: 1 }, undefined],
  [SHIPPED, undefined],
])("saving %j: %s", (stored, complaint) => expect(complaintAbout(formOf(stored))).toBe(complaint));

test("a device under test is saved without date and warranty; another with a number, and its date as it came", () => {
  const form = { ...formOf(SHIPPED), warranty: "3." };
  expect(bodyOf(form)).toEqual({ ...SHIPPED, qa_time_period: 3 });
  expect(bodyOf({ ...form, status: 1 })).toEqual({ platform_status: 1, start_qa_time: null, qa_time_period: null });
});

test.each([
  ["Asia/Shanghai", 1728000000, "2024-10-04"],
  ["Asia/Shanghai", Date.UTC(2026, 4, 6, 16), "2026-05-07"],
  ["America/Lima", Date.UTC(2026, 4, 7), "2026-05-07"],
])("in %s the shipping date %d reads %s", (zone, start_qa_time, day) => {
  vi.stubEnv("TZ", zone);
  onTestFinished(() => void vi.unstubAllEnvs());
  expect(dayOf(formOf({ start_qa_time }))).toBe(day);
});
