import { expect, test, vi } from "vitest";
import { delayOnce } from "./delayOnce";

const task = { id: "T1", farm_plan_id: "J1", start_time: "2024-01-31 08:00" };
const startingAt = (start_time: string) => ({ code: 200, data: { ...task, start_time } });

test.each([
  ["上次没送到，就再发", startingAt("2024-01-31 08:00"), 200, 2],
  ["上次送到了，不再推迟一遍", startingAt("2024-02-02 08:00"), 200, 1],
  ["别人改过时间，不发也不说成功", startingAt("2024-03-01 08:00"), 409, 1],
  ["还是连不上，先不发", { code: -1 }, -1, 1],
])("推迟的答复丢了：%s", async (_, seen, code, sent) => {
  const send = vi.fn().mockResolvedValueOnce({ code: -1 }).mockResolvedValue({ code: 200 });
  const look = vi.fn().mockResolvedValueOnce(startingAt(task.start_time)).mockResolvedValue(seen);
  // Each opening of the dialog begins anew, and the page may still show the old date.
  const attempt = () => delayOnce(task, 2, send, look)();
  await attempt();
  expect((await attempt()).code).toBe(code);
  expect(send).toHaveBeenCalledTimes(sent);
});
