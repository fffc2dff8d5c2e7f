// @vitest-environment jsdom
import { act, cleanup, fireEvent, screen, waitFor, within } from "@testing-library/react";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { askForText } from "@/common/askForText";
import { shownToast } from "@/common/feedback";
import { NavigationServices, navigate, pressBack } from "@/common/navigation";
import * as overlays from "@/common/overlays";
import { AuthManager } from "@/common/request";
import { kitRoutes } from "@/components/overlays/routes";
import { setInitTab, signIn, store } from "@/store";
import { renderNavigator } from "../../tests/support/renderNavigator";
import { control } from "../../tests/support/service";
import { routes } from "./routes";

// No screen's script is to be fetched but those that a test opens.
vi.mock("@/platform/prefetch", () => ({ prefetchScripts: () => {} }));

for (const [name, route] of Object.entries(routes)) {
  if (!(name in kitRoutes)) route.load = async () => ({ [name]: () => null });
}

const PATIENCE = { timeout: 15_000 };
const { getCurrentRouteName } = NavigationServices;
const find = (role: string, name: string) => screen.findByRole(role, { name }, PATIENCE);
const press = async (name: string, role = "button") => fireEvent.click(await find(role, name));
const backAtOpener = () => waitFor(() => expect(getCurrentRouteName()).toBe("Settings"), PATIENCE);

beforeEach(() => {
  // The navigator warns of every function among a route's parameters.
  vi.spyOn(console, "warn").mockImplementation(() => {});
  const tokens = { access_token: "demo-1", refresh_token: "r", expires_in: 7200, auth_time: Date.now(), user_id: "1" };
  AuthManager.setAuthInfo(tokens);
  store.dispatch(setInitTab("TabHome"));
  store.dispatch(signIn());
  renderNavigator();
  act(() => navigate("Settings"));
});
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

type Ask = (callback: (...answer: unknown[]) => void) => void;
const SEVEN = { hour: 7, minute: 0 };
const MARCH_7 = expect.objectContaining({ timestamp: Date.UTC(2021, 2, 7) });

test.each<[name: string, ask: Ask, button: string, answer: unknown[], answersAt: string]>([
  ["alert", (onPress) => overlays.alert("提示", "", [null, { onPress }]), "确认", [], "Settings"],
  [
    "action sheet",
    (callback) => overlays.showActionSheet([{ title: "拍照" }, { title: "相册" }], { title: "取消" }, callback),
    "相册",
    [1, { title: "相册" }],
    "Settings",
  ],
  ["wheel sheet", (callback) => overlays.showWheelSheet([["亩", "公顷"]], [-1], callback), "确定", [[0]], "Settings"],
  [
    "date",
    (callback) => overlays.showDatePicker({ initDay: "2021-3-7" }, callback),
    "确定",
    [MARCH_7, MARCH_7],
    "DatePicker",
  ],
  [
    "time",
    (callback) => overlays.showTimePicker({ type: "range", time1: SEVEN }, callback),
    "确定",
    [SEVEN, { hour: 0, minute: 0 }],
    "TimePicker",
  ],
  [
    "week",
    (callback) => navigate("WeekPicker", { init: [0, 1], callback }),
    "确定",
    [[0, 1, 0, 0, 0, 0, 0]],
    "WeekPicker",
  ],
  [
    "colour",
    (callback) => overlays.showColorPicker({ initColor: "#2b9a4e" }, callback),
    "确定",
    ["#2b9a4e"],
    "ColorPicker",
  ],
  [
    "region",
    (callback) => navigate("RegionFilterModal", { callback }),
    "确定",
    [undefined, "", ""],
    "RegionFilterModal",
  ],
  [
    "unit",
    (callback) => navigate("UnitPicker", { opts: { unit_type: 3, callback } }),
    "公顷",
    [expect.objectContaining({ name: "公顷" })],
    "UnitPicker",
  ],
])("%s: the back key answers nothing, a double press answers once and goes back once", async (...row) => {
  const [, ask, name, answer, answersAt] = row;
  const heard: unknown[] = [];
  const callback = (...given: unknown[]) => heard.push({ given, at: getCurrentRouteName() });

  act(() => ask(callback));
  await find("button", name);
  act(() => void pressBack());
  await backAtOpener();

  act(() => ask(callback));
  const button = await find("button", name);
  act(() => {
    button.click();
    button.click();
  });
  await backAtOpener();
  expect(heard).toEqual([{ given: answer, at: answersAt }]);
});

test("用返回键离开确认框算作“不”", async () => {
  const sure = await act(async () => ({ answer: overlays.confirm("是否删除?") }));
  await find("button", "确认");
  act(() => void pressBack());
  expect(await sure.answer).toBe(false);
});

test("输入框交出去掉空格的文字", async () => {
  const onPress = vi.fn();
  act(() => overlays.alert("重命名", "", [null, { onPress }], { prompt: { defaultValue: "一号棚" } }));
  fireEvent.change(await find("textbox", "重命名"), { target: { value: " 二号棚 " } });
  await press("确认");
  await backAtOpener();
  expect(onPress.mock.calls).toEqual([["二号棚"]]);
});

test("没存成的文字在同一个问题里再出现，存成了就不再出现", async () => {
  const answer = async (saved: boolean, typed?: string) => {
    act(() => askForText("重命名", null, { defaultValue: "一号棚" }, async () => saved));
    const field = (await find("textbox", "重命名")) as HTMLInputElement;
    const offered = field.value;
    if (typed) fireEvent.change(field, { target: { value: typed } });
    await press("确认");
    await backAtOpener();
    return offered;
  };
  expect([await answer(false, "二号棚"), await answer(true), await answer(true)]).toEqual([
    "一号棚",
    "二号棚",
    "一号棚",
  ]);
});

test("先点的省份后到，也不会盖掉后点的省份", async () => {
  const callback = vi.fn();
  const cities = async () =>
    within(await find("radiogroup", "城市"))
      .getAllByRole("radio")
      .map((row) => row.textContent);
  act(() => navigate("RegionFilterModal", { callback }));
  await press("河北省", "radio");
  await press("保定市", "radio");
  await find("radio", "涿州市");

  const realFetch = fetch;
  let deliver = () => {};
  const lateAnswer = new Promise<void>((resolve) => {
    deliver = resolve;
  });
  const stale = Response.json({ code: 200, data: [{ region_id: "1401", region_name: "太原市" }] });
  vi.spyOn(globalThis, "fetch").mockImplementation((address, options) =>
    String(address).endsWith("parent_id=14") ? lateAnswer.then(() => stale) : realFetch(address, options),
  );

  await press("山西省", "radio");
  expect(screen.queryByText("涿州市")).toBeNull();
  await press("山东省", "radio");
  await press("潍坊市", "radio");
  deliver();
  await waitFor(() => expect(stale.bodyUsed).toBe(true), PATIENCE);
  await press("寿光市", "radio");
  expect(await cities()).toEqual(["全部", "济南市", "潍坊市"]);

  await press("确定");
  await backAtOpener();
  expect(callback.mock.calls).toEqual([["370783", "寿光市", "山东省潍坊市寿光市"]]);
});

test("城市加载失败时直说，省份仍可确定", async () => {
  const callback = vi.fn();
  await control.answer({ path: "/v1/common/region/hot/2", status: 500 });
  act(() => navigate("RegionFilterModal", { callback }));
  await press("河北省", "radio");
  expect((await find("radiogroup", "城市")).textContent).toBe("全部加载失败重试");
  await press("确定");
  await backAtOpener();
  expect(callback.mock.calls).toEqual([["13", "河北省", "河北省"]]);
});

test("改名：没改不发送，失败后文字还在，可以再试", async () => {
  const networkRequest = vi
    .fn()
    .mockResolvedValueOnce({ code: 400, msg: "名称已存在" })
    .mockResolvedValue({ code: 200 });
  act(() => navigate("SingleInputPage", { data: { title: "设备名称", oldValue: "一号棚", networkRequest } }));
  const field = await find("textbox", "设备名称");

  for (const value of ["  ", "一号棚 ", " 二号棚 "]) {
    fireEvent.change(field, { target: { value } });
    await press("完成");
  }
  await waitFor(() => expect(shownToast.get()?.text).toBe("名称已存在"), PATIENCE);
  expect(getCurrentRouteName()).toBe("SingleInputPage");

  fireEvent.keyDown(field, { key: "Enter" });
  await backAtOpener();
  expect(networkRequest.mock.calls).toEqual([["二号棚"], ["二号棚"]]);
});
