import { expect, test } from "vitest";
import { isEmpty } from "./values";

test("空的值：空文字、空列表，以及什么都没填的对象", () => {
  const empty = ["", null, undefined, [], {}, { name: undefined }];
  const filled = [0, false, " ", [undefined], { name: null }, { inner: {} }, new Date()];
  expect([...empty, ...filled].filter(isEmpty)).toEqual(empty);
});

test("不看里面的内容，所以再大的数据也不费时间", () => {
  const endless: Record<string, unknown> = {};
  endless.itself = endless;
  expect([isEmpty(endless), isEmpty([endless])]).toEqual([false, false]);
});
