// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { navigate, type ParamsOf } from "@/common";
import { shownToast } from "@/common/feedback";
import { DropdownMenu } from "./DropdownMenu";
import { Filter } from "./Filter";

vi.mock("@/common/navigation/NavigationServices", () => ({ navigate: vi.fn(), NavigationServices: {} }));

const RULES = [
  { id: 7, name: "高温" },
  { id: 8, name: "霜冻" },
];

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
const choose = (name: string) => fireEvent.click(screen.getByRole("radio", { name }));
const highlighted = () => screen.getByRole("radio", { checked: true }).textContent;

/** Confirms the picker behind a row on 5 March 2024, at the time that it opens with. */
function pickTime(row: RegExp) {
  press(row);
  const [, params] = vi.mocked(navigate).mock.lastCall ?? [];
  const { defaultDate, callback } = params as Required<ParamsOf<"DateSelectModal">>;
  act(() => callback({ ...defaultDate, year: 2024, month: 3, date: 5 }));
}

afterEach(cleanup);

test("预警的编号是文字也认得；选了就报告，“全部”报告为空", () => {
  const changed = vi.fn();
  render(<Filter warnInfoList={RULES} initWarnId="8" onFilterChange={changed} />);
  press("霜冻");
  expect(highlighted()).toBe("霜冻");
  choose("全部");
  expect(screen.getByRole("button", { name: "全部预警" })).toBeDefined();
  press("全部状态");
  choose("未读");
  expect(screen.queryByRole("radio")).toBeNull();
  expect(changed.mock.calls).toEqual([[{ warn_setting_id: "" }], [{ read_status: 0 }]]);
});

test("时间两头都要设，或者都不设", () => {
  const changed = vi.fn();
  render(<Filter warnInfoList={RULES} onFilterChange={changed} />);
  press("时间筛选");
  pickTime(/^结束时间/);
  press("确定");
  expect(shownToast.get()?.text).toBe("未设置开始时间");
  pickTime(/^开始时间/);
  press("确定");

  press("时间筛选");
  expect(screen.getByText("2024-03-05 23:59")).toBeDefined();
  press("重置");
  press("确定");
  expect(changed.mock.calls).toEqual([
    [{ start_time: "2024-03-05 00:00:00", end_time: "2024-03-05 23:59:59" }],
    [{ start_time: "", end_time: "" }],
  ]);
});

test("菜单的两个列表各记各的，点下面的空处才收起", () => {
  const hide = vi.fn();
  const menu = (menuIndex: 0 | 1) => (
    <DropdownMenu visible menuIndex={menuIndex} warnInfoList={RULES} hideDropdownMenu={hide} />
  );
  const { rerender } = render(menu(0));
  choose("霜冻");
  rerender(menu(1));
  expect(highlighted()).toBe("全部");
  rerender(menu(0));
  expect(highlighted()).toBe("霜冻");
  expect(hide).not.toHaveBeenCalled();
  press("收起筛选");
  expect(hide).toHaveBeenCalledOnce();
});
