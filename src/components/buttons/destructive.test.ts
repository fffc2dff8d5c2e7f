import { expect, test } from "vitest";
import { isDestructive } from "./destructive";

test.each([
  ["确认将此任务作废？", "确认将任务状态从「待办」更改为「作废」", true],
  ["提示", "是否删除「一号棚」", true],
  ["确认将此任务恢复？", "确认将任务状态从「作废」恢复成「待办」", false],
  ["发送失败", "是否重新发送「杂草已清除」", false],
])("%s %s takes something away: %s", (title, content, expected) => {
  expect(isDestructive(title, content)).toBe(expected);
});
