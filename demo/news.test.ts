import { expect, test } from "vitest";
import { control } from "../tests/support/service";

type Row = Record<string, unknown>;

const rows = async (n: number, path: string) =>
  (await control.api<{ data_list: Row[] }>(n, "GET", `/v1${path}&page_no=0&page_size=200`)).data.data_list;

/** The messages of a category that were not there from the start, as "code text". */
const newMessages = async (n: number, category: number) =>
  (await rows(n, `/user/log/list?log_type=${category}`))
    .filter(({ id }) => String(id).startsWith("En"))
    .map(({ extra, message }) => `${JSON.parse(String(extra)).code} ${message}`);

const comment = { device_id: "D010001", message: "好" };

test.each<[string, object | undefined, number, string]>([
  ["/farm/like/farm", { farm_id: "F1" }, 2, "10 赞了您的农场「青禾示范农场」"],
  ["/farm/like/review", { review_reply_id: "NF1-1" }, 2, "11 赞了您的评论：这周六开放采摘，欢迎大家来转转。"],
  ["/device/interaction/praise/D010001", undefined, 2, "5 赞了您的设备「示范棚监测仪」"],
  ["/device/notice/D010001/1/0", undefined, 1, "20 关注了您的设备「示范棚监测仪」"],
  ["/device/interaction/message", comment, 3, "6 评论了您的设备：好"],
  ["/device/interaction/message", { ...comment, parent_id: "N010001-1" }, 3, "8 回复了您：好"],
])("POST %s is news to the owner, unless they did it themselves", async (path, body, category, message) => {
  for (const n of [1, 2]) expect(await control.api(n, "POST", `/v1${path}`, body)).toMatchObject({ code: 200 });
  expect(await newMessages(1, category)).toEqual([message]);
});

test("the newest land rule that is switched on warns its audience, and names the limit in the log", async () => {
  await control.api(1, "PUT", "/v1/intelligent/land/warning/instant/disable/W9");
  const { message } = await control.warn("land");

  expect(message).toContain("生菜温度预警");
  const [newest] = await rows(1, "/intelligent/warning/history/exception/L105?");
  expect(newest).toMatchObject({ message, current_value: 36.5, setting_max_value: 35, read_status: 0 });
  expect(await newMessages(2, 7)).toEqual([`4 ${message}`]);
  expect(await newMessages(3, 7)).toEqual([]);
});
