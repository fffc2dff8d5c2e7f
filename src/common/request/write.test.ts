import { beforeEach, expect, test } from "vitest";
import type { ResultRecord } from "@/records";
import { busyTexts, message, shownToast } from "../feedback";
import type { AnswerOptions } from "./answered";
import { write } from "./write";

beforeEach(() => shownToast.set(undefined));

test.each<[ResultRecord, AnswerOptions, told: string | undefined]>([
  [{ code: 200, msg: "ok" }, {}, undefined],
  [{ code: 200 }, { success: "保存成功" }, "success 保存成功"],
  [{ code: 200 }, { message: "订阅成功" }, "note 订阅成功"],
  [{ code: 500, msg: "名称重复" }, { success: "保存成功", fallback: "保存失败" }, "failure 名称重复"],
  [{ code: 500, msg: "" }, { fallback: "保存失败" }, "failure 保存失败"],
  [{ code: 500 }, {}, "failure 操作失败，请重试"],
  [{ code: 2003, msg: "已存在" }, { onRefused: ({ code }) => message(`${code}`) }, "note 2003"],
  [{ code: 401 }, {}, undefined],
])("%j with %j tells %s", async (answer, options, told) => {
  expect(await write(Promise.resolve(answer), options)).toBe(answer.code === 200 && answer);
  const shown = shownToast.get();
  expect(shown && `${shown.kind} ${shown.text}`).toBe(told);
});

test.each([
  [undefined, ["请稍作等待"]],
  ["正在下载...", ["正在下载..."]],
  [false, []],
])("cover %j shows %j, and nothing stays behind a fault", async (cover, texts) => {
  const writing = write(Promise.reject(new Error("fault")), { cover });
  expect(busyTexts.get()).toEqual(texts);
  await expect(writing).rejects.toThrow("fault");
  expect(busyTexts.get()).toEqual([]);
});
