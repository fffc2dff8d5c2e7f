// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Switch, type SwitchProps } from "./Switch";

const onSwitch = vi.fn();
const pump = (props: Partial<SwitchProps> = {}) => <Switch label="水泵" onSwitch={onSwitch} {...props} />;
const tap = () => fireEvent.click(screen.getByRole("switch"));
const isOn = () => screen.getByRole("switch").getAttribute("aria-checked") === "true";
const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));

beforeEach(() => {
  vi.useFakeTimers();
  onSwitch.mockReset();
});
afterEach(cleanup);

test("开关立刻动，滑完才报告，只报告一次", async () => {
  const { rerender } = render(pump({ checked: false }));
  tap();
  await wait(299);
  expect(isOn()).toBe(true);
  expect(onSwitch).not.toHaveBeenCalled();

  rerender(pump({ checked: false }));
  await wait(1);
  await wait(2000);
  expect(onSwitch.mock.calls).toEqual([[true]]);
  expect(isOn()).toBe(true);
});

test("表单里的开关不等滑完就报告：马上按保存，存下的就是看到的", () => {
  const onChange = vi.fn();
  render(<Switch label="开启此联动" checked onChange={onChange} />);
  tap();
  expect(onChange.mock.calls).toEqual([[false]]);
});

test("连点两下，水泵不会收到命令", async () => {
  render(pump());
  tap();
  await wait(200);
  tap();
  await wait(2000);
  expect(onSwitch).not.toHaveBeenCalled();
});

test("别处的改动只跟随，不报告，哪怕正在滑动", async () => {
  const { rerender } = render(pump({ checked: false }));
  tap();
  rerender(pump({ checked: true }));
  await wait(2000);
  expect(isOn()).toBe(true);

  rerender(pump({ checked: false }));
  await wait(2000);
  expect(isOn()).toBe(false);
  expect(onSwitch).not.toHaveBeenCalled();
});

test.each([{ checked: false }, {}])("被拒绝就弹回，还能再试 %j", async (props) => {
  onSwitch.mockResolvedValueOnce(false);
  render(pump(props));
  tap();
  await wait(300);
  expect(isOn()).toBe(false);

  tap();
  await wait(300);
  expect(isOn()).toBe(true);
  expect(onSwitch.mock.calls).toEqual([[true], [true]]);
});

test.each([
  [{}, true],
  [{ loading: true }, false],
  [{ disabled: true }, false],
])("空格键也能拨动，除非正忙或停用 %j", (props, moves) => {
  render(pump(props));
  fireEvent.keyDown(screen.getByRole("switch"), { key: " " });
  expect(isOn()).toBe(moves);
});

test("刚拨动就离开页面，照样报告，而且只报告一次", async () => {
  const left = render(pump());
  tap();
  left.unmount();
  await wait(2000);
  expect(onSwitch.mock.calls).toEqual([[true]]);

  const removedByItsReport = render(pump({ checked: true }));
  onSwitch.mockImplementationOnce(removedByItsReport.unmount);
  tap();
  await wait(2000);
  expect(onSwitch.mock.calls).toEqual([[true], [false]]);
});

test.each([
  { answer: false, ends: false },
  { answer: { code: 200 }, ends: true },
])("保存期间不再接受拨动，屏幕和服务器不会各说各的 %j", async ({ answer, ends }) => {
  onSwitch.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 1000, answer)));
  render(pump({ checked: false }));
  tap();
  await wait(300);
  tap();
  expect([isOn(), screen.getByRole("switch").getAttribute("aria-busy")]).toEqual([true, "true"]);
  fireEvent.mouseDown(screen.getByRole("switch"));

  await wait(2000);
  fireEvent.mouseUp(screen.getByRole("switch"));
  tap();
  expect([isOn(), screen.getByRole("switch").getAttribute("aria-busy")]).toEqual([ends, "false"]);
  expect(onSwitch).toHaveBeenCalledOnce();
});
