// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { createRef } from "react";
import { afterEach, expect, test, vi } from "vitest";
import { ownAlerts } from "@/common/feedback";
import { parseDate } from "@/common/utils/dates";
import { Button } from "../buttons/Button";
import { PopListView, type PopListViewHandle } from "../pickers/PopListView";
import { WheelTimePicker, type WheelTimePickerHandle } from "../pickers/WheelTimePicker";
import { BindMethodModal, type BindMethodModalHandle } from "./BindMethodModal";
import { ConfirmModal2, type ConfirmModal2Handle } from "./ConfirmModal2";
import { TaskAlert, type TaskAlertHandle } from "./TaskAlert";

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
const wheel = (name: string) => screen.getByRole("slider", { name });
const turn = (name: string, key: string) => fireEvent.keyDown(wheel(name), { key });

/** Presses a button that closes the dialog, and waits until that is gone. */
async function closeBy(name: string) {
  press(name);
  await waitFor(() => expect(screen.queryByTestId("mask")).toBeNull(), { timeout: 15_000 });
}

function setClock(time: string) {
  vi.useFakeTimers({ toFake: ["Date"], now: parseDate(time), shouldAdvanceTime: true });
}

function showTask(type: Parameters<TaskAlertHandle["show"]>[0], start_time?: string, end_time?: string) {
  const ref = createRef<TaskAlertHandle>();
  const confirmed = vi.fn();
  const task = Object.freeze({ id: "T1", farm_plan_id: "P1", start_time, end_time });
  render(<TaskAlert ref={ref} onNotifyConfirm={confirmed} onDelayConfirm={confirmed} />);
  act(() => ref.current?.show(type, task, 3));
  return { confirmed, task };
}

afterEach(() => {
  cleanup();
  vi.useRealTimers();
  ownAlerts.set([]);
});

test("昨天打开的页面，过了半夜仍能选到今天，也能选到去年", async () => {
  const ref = createRef<WheelTimePickerHandle>();
  const chosen = vi.fn();
  setClock("2021-01-02T23:50");
  render(<WheelTimePicker ref={ref} />);
  setClock("2021-01-03T00:10:20");

  act(() => ref.current?.show("请选择开始烘烤时间", chosen));
  turn("日期", "ArrowDown");
  expect(wheel("日期").getAttribute("aria-valuetext")).toBe("1.3 周日");
  await closeBy("确定");

  act(() => ref.current?.show("请选择结束烘烤时间", chosen));
  turn("日期", "PageUp");
  turn("小时", "End");
  fireEvent.wheel(wheel("分钟"), { deltaY: 100 });
  await closeBy("确定");

  expect(chosen.mock.calls).toEqual([[new Date("2021-01-03T00:10")], [new Date("2020-12-29T23:11")]]);
});

test("闰年 2 月 29 日换到下一年成为 28 日，原任务不被改动", () => {
  setClock("2024-02-01T08:00");
  const { confirmed, task } = showTask("notify", "2024-02-01 08:00", "2024-02-29 08:05:30");
  press(/任务执行结束时间/);
  turn("年", "ArrowDown");
  press("确定");
  press("确认");
  expect(confirmed.mock.calls).toEqual([[{ ...task, end_time: "2025-02-28 08:05" }, 3]]);
});

test("结束和开始只差几秒的任务不能通知，对话框留着", () => {
  const { confirmed } = showTask("notify", "2024-03-07 08:05", "2024-03-07 08:05:00");
  press("确认");
  expect(ownAlerts.get()).toMatchObject([{ message: "结束时间必须大于开始时间" }]);
  expect(confirmed).not.toHaveBeenCalled();
  expect(screen.getByRole("dialog")).toBeDefined();
});

test.each([
  ["2.5", 2],
  ["-3", -3],
  ["", Number.NaN],
])("推迟天数填“%s”交出 %d", (value, days) => {
  const { confirmed } = showTask("delay");
  fireEvent.change(screen.getByLabelText("推迟天数"), { target: { value } });
  press("确认");
  expect(confirmed.mock.calls).toEqual([[days, ""]]);
});

test("页面里的确认框和滚轮：取消不回答，确认只回答一次，再打开从头开始", async () => {
  const [question, list] = [createRef<ConfirmModal2Handle>(), createRef<PopListViewHandle>()];
  const answers: unknown[] = [];
  render(
    <>
      <ConfirmModal2 ref={question} />
      <PopListView ref={list} />
    </>,
  );

  for (const way of ["取消", "确认"]) {
    act(() => question.current?.show("删除看板", "删除后不可恢复", () => answers.push(way)));
    await closeBy(way);
  }
  for (const way of ["取消", "确定"]) {
    act(() => list.current?.show([["24小时", "一周", "一月"]], null, (indexes) => answers.push(indexes)));
    turn("选项", "ArrowDown");
    await closeBy(way);
  }
  expect(answers).toEqual(["确认", [1]]);
});

test("页面里的弹层关掉后，键盘焦点回到打开它的按钮", async () => {
  const ref = createRef<BindMethodModalHandle>();
  render(
    <>
      <Button title="绑定" onPress={() => ref.current?.show()} />
      <BindMethodModal ref={ref} />
    </>,
  );
  const opener = screen.getByRole("button", { name: "绑定" });
  opener.focus();
  press("绑定");
  expect(document.activeElement).toBe(screen.getByRole("dialog"));
  press("取消");
  await expect.poll(() => document.activeElement).toBe(opener);
});

test("同时按下两种绑定方式只算第一种，下次打开不再回答上次的问题", () => {
  const ref = createRef<BindMethodModalHandle>();
  const answers: string[] = [];
  render(<BindMethodModal ref={ref} onSelect={(index) => answers.push(`holder ${index}`)} />);

  act(() => ref.current?.show((index) => answers.push(`asker ${index}`)));
  act(() => {
    press("选择设备");
    press("扫码二维码");
  });
  act(() => ref.current?.show());
  press("扫码二维码");
  expect(answers).toEqual(["holder 1", "asker 1", "holder 0"]);
});
