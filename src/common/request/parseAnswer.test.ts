import { expect, test, vi } from "vitest";
import { parseAnswer } from "./parseAnswer";

const rows = (more = {}) => Array.from({ length: 8 }, (_, index) => ({ 0: index, ...more }));
const answer = (data: unknown) => JSON.stringify({ code: 200, data, msg: "好" });

test.each([
  ["普通的一页", { total_page: 1, data_list: rows(), current_index: 0 }],
  ["文字里有行与行之间的符号", { data_list: rows({ 35: '"},{"' }) }],
  ["行里还有列表", { data_list: rows({ data_list: [{ a: 1 }, { a: 2 }] }) }],
  ["后面还有别的列表", { data_list: rows(), others: rows() }],
  ["前面有同名的列表", { before: { data_list: rows({ 1: 1 }) }, data_list: rows() }],
  ["空列表", { data_list: [], others: rows() }],
  ["没有分页", rows()],
])("无论切在哪里，结果都一样：%s", async (_, data) => {
  const text = answer(data);
  const parsed = await Promise.all(Array.from(text, (_, letters) => parseAnswer(text, letters)));
  for (const body of parsed) expect(body).toEqual(JSON.parse(text));
});

test("长的回答分几次读，中间屏幕有空应答；断了的回答不算数", async () => {
  const text = answer({ data_list: rows() });
  const meanwhile = vi.fn();
  setTimeout(meanwhile);
  await parseAnswer(text, 20);
  expect(meanwhile).toHaveBeenCalled();
  await expect(parseAnswer(text.slice(0, -20), 20)).rejects.toThrow(SyntaxError);
});
