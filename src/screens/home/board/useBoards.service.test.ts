// @vitest-environment jsdom
import { act, cleanup, renderHook, waitFor } from "@testing-library/react";
import { afterEach, beforeEach, expect, test } from "vitest";
import { endSession, storeTokens } from "@/common";
import type { BoardRecord } from "@/records";
import { control, demo } from "../../../../tests/support/service";
import { chartsOf } from "./charts";
import { askForBoardsAhead, loadBoards } from "./loadBoards";
import { useBoards } from "./useBoards";

const LISTS = "/v1/farm/board/list/*";
const PATIENT = { timeout: 10_000 };

beforeEach(() => storeTokens({ access_token: "demo-1", refresh_token: "unused", expires_in: 86_400 }));
afterEach(cleanup);

/** The boards of the main farm, with the second one selected. */
async function openBoards() {
  let serial = 0;
  const { result, rerender } = renderHook((boardListSN) => useBoards("F1", boardListSN), { initialProps: serial });
  const loaded = () => waitFor(() => expect(result.current.load.loading).toBe(false), PATIENT);
  const selected = () => result.current.selected as BoardRecord;
  await loaded();
  act(() => result.current.select(result.current.list[1] as BoardRecord));

  return {
    selected,
    add: (type: number) => act(() => result.current.addChart(selected(), { type, config: {} })),
    async announceChange() {
      rerender(++serial);
      await loaded();
    },
  };
}

test.each([
  { title: "删了别的看板，选中的不变", change: () => demo.world.boards.delete("B1"), stays: "B2" },
  { title: "删了选中的看板，回到第一个", change: () => demo.world.boards.delete("B2"), stays: "B1" },
  {
    title: "多了一块看板，回到第一个",
    change: () => control.api(1, "POST", "/v1/farm/board/F1", { name: "新看板", chart_config: "[]" }),
    stays: "B1",
  },
  { title: "重新加载失败，一切照旧", change: () => control.answer({ path: LISTS, status: 500 }), stays: "B2" },
])("$title", async ({ change, stays }) => {
  const boards = await openBoards();
  await change();
  await boards.announceChange();
  expect(boards.selected().id).toBe(stays);
});

test("添加图表后仍在这块看板上；被拒绝的不出现，别的手机刚加的不丢", async () => {
  const boards = await openBoards();
  const { name, remark, chart_config } = boards.selected();
  const charts = JSON.stringify([...JSON.parse(chart_config ?? ""), { type: 1, config: {}, seq: 10 }]);
  await control.api(1, "PUT", "/v1/farm/board/F1", { board_id: "B2", name, remark, chart_config: charts });
  await control.answer({ method: "PUT", path: "/v1/farm/board/F1", body: { code: 403, msg: "权限不足" } });
  await boards.add(2);
  await boards.add(3);

  expect(boards.selected()).toMatchObject({ id: "B2", name: "设备", remark: "重点设备的数据" });
  expect(chartsOf(boards.selected()).slice(10)).toEqual([
    { type: 1, config: {}, seq: 10 },
    { type: 3, config: {}, seq: 10 },
  ]);
});

test("默认看板只建一次，哪怕迟到的回答还说没有看板", async () => {
  await control.answer({ path: LISTS, delay_ms: 400 });
  const answers = await Promise.all([loadBoards("F2"), loadBoards("F2"), loadBoards("F2")]);
  expect(answers.map(({ data }) => data?.map((board) => board.name))).toEqual(Array(3).fill(["默认看板"]));
});

test("默认看板没建成，下次加载再试", async () => {
  await control.answer({ method: "POST", path: "/v1/farm/board/F2", status: 500 });
  expect((await loadBoards("F2")).data).toEqual([]);
  expect((await loadBoards("F2")).data).toHaveLength(1);
});

test.each([{}, { code: 200, data: {} }])("看板列表答成 %j 是加载失败，不再建一块默认看板", async (body) => {
  await control.answer({ path: LISTS, body });
  expect((await loadBoards("F1")).code).not.toBe(200);
  expect(await control.count("/v1/farm/board/F1", "POST")).toBe(0);
});

test("为上一个用户提前取的看板，不交给下一个用户", async () => {
  askForBoardsAhead("F1");
  await endSession();
  await storeTokens({ access_token: "demo-1", refresh_token: "unused", expires_in: 86_400 });
  expect(await loadBoards("F1")).toMatchObject({ code: 200 });
});
