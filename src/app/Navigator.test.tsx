// @vitest-environment jsdom
import { act, cleanup, fireEvent, screen } from "@testing-library/react";
import { type ComponentType, useEffect, useState } from "react";
import { TextInput } from "react-native";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import {
  markPlace,
  NavigationServices,
  navigate,
  pressBack,
  useBack,
  useNav,
  useParams,
  useReturn,
} from "@/common/navigation";
import { Text } from "@/components/base/Text";
import { Layer } from "@/components/layer/Layer";
import { setInitTab, signIn, signOut, store } from "@/store";
import { renderNavigator } from "../../tests/support/renderNavigator";
import { routes } from "./routes";

const returned = vi.fn();
const firstShown = vi.fn();
let settingsNav: ReturnType<typeof useNav>;

function TabHome() {
  useReturn(returned);
  useEffect(() => void firstShown(), []);
  return <Text>看板 {useParams("TabHome").boardListSN}</Text>;
}

function Settings() {
  const [sheetOpen, setSheetOpen] = useState(false);
  const [name, setName] = useState("");
  settingsNav = useNav();
  useBack(() => setSheetOpen(false), sheetOpen);
  return (
    <>
      <Text onPress={() => setSheetOpen(true)}>改名</Text>
      {sheetOpen && (
        <Layer>
          <TextInput placeholder="名称" value={name} onChangeText={setName} />
        </Layer>
      )}
    </>
  );
}

function AboutUs(): never {
  throw new Error("a broken screen");
}

const standIns: Record<string, ComponentType> = { TabHome, Settings, AboutUs };
for (const [name, route] of Object.entries(routes)) {
  route.load = async () => ({ [name]: standIns[name] ?? (() => null) });
}

const step = (action: () => unknown) => act(async () => void action());
const openOverlay = () => navigate("FarmDetail", { farmID: "F1" });
const stack = () => NavigationServices.navigationRef.getRootState()?.routes.map((route) => route.name);

beforeEach(async () => {
  // The test page has none.
  vi.stubGlobal("reportError", vi.fn());
  returned.mockClear();
  store.dispatch(signIn());
  store.dispatch(setInitTab("TabHome"));
  await step(renderNavigator);
});

afterEach(cleanup);

test("nothing navigates while the navigator is not mounted", () => {
  cleanup();
  navigate("Settings");
  expect(NavigationServices.getCurrentRouteName()).toBeNull();
});

test("a value reaches the first tab before any tab was changed", async () => {
  await step(() => navigate("Settings"));
  await step(() => NavigationServices.refresh("TabHome", { boardListSN: 7 }));
  expect(screen.getByText("看板 7")).toBeDefined();
  expect(stack()).toEqual(["Home", "Settings"]);
});

test("coming back from a card or a tab is a return, closing an overlay is none", async () => {
  await step(openOverlay);
  await step(pressBack);
  expect(returned).toHaveBeenCalledTimes(0);

  await step(() => navigate("Settings"));
  await step(pressBack);
  await step(() => navigate("Tools"));
  await step(() => navigate("TabHome"));
  expect(returned).toHaveBeenCalledTimes(2);
});

test("back closes the overlay, then the screen's sheet, then the screen, and then is the system's", async () => {
  await step(() => navigate("Settings"));
  fireEvent.click(screen.getByText("改名"));
  fireEvent.change(screen.getByPlaceholderText("名称"), { target: { value: "东区" } });
  await step(openOverlay);

  await step(pressBack);
  expect(screen.getByDisplayValue("东区")).toBeDefined();
  await step(pressBack);
  expect(screen.queryByPlaceholderText("名称")).toBeNull();
  expect(stack()).toEqual(["Home", "Settings"]);
  await step(pressBack);
  expect(pressBack()).toBe(false);
});

test("a late answer closes nothing once the user has left", async () => {
  const callback = vi.fn();
  await step(() => navigate("Settings"));
  await step(pressBack);
  await step(() => navigate("Mine"));
  await step(() => settingsNav.close(callback));
  expect(stack()).toEqual(["Home", "Mine"]);
  expect(callback).not.toHaveBeenCalled();
});

test.each([
  ["nothing was pressed", () => {}, true],
  ["the sheet over it was closed", pressBack, true],
  ["another overlay was opened", () => navigate("GuideTipModal"), false],
  ["another card was opened", () => navigate("Mine"), false],
  ["another tab was chosen", () => navigate("Tools"), false],
])("whoever has asked is still there when %s", async (_case, meanwhile, expected) => {
  await step(openOverlay);
  const isStillHere = markPlace();
  await step(meanwhile);
  expect(isStillHere()).toBe(expected);
});

test("who has left the card where they asked is gone", async () => {
  await step(() => navigate("Settings"));
  const isStillHere = markPlace();
  await step(pressBack);
  expect(isStillHere()).toBe(false);
});

test("a sign-out shows the guide under an open overlay, and shuts the signed-in routes", async () => {
  await step(() => navigate("Settings"));
  await step(openOverlay);
  await step(() => store.dispatch(signOut()));
  await step(() => navigate("Mine"));
  expect(stack()).toEqual(["Guide", "FarmDetail"]);
});

test("a broken screen says so, is reported, and has a way back", async () => {
  const logged = vi.spyOn(console, "error").mockImplementation(() => {});
  await step(() => navigate("AboutUs"));
  logged.mockRestore();
  expect(screen.getByText("页面没能打开")).toBeDefined();
  expect(window.reportError).toHaveBeenCalled();

  await step(() => fireEvent.click(screen.getByLabelText("返回")));
  expect(stack()).toEqual(["Home"]);
});

test("a first screen whose script is at hand, as on a phone, can open an overlay at once", async () => {
  cleanup();
  firstShown.mockImplementationOnce(() => navigate("GuideTipModal"));
  await step(renderNavigator);
  expect(stack()).toEqual(["Home", "GuideTipModal"]);
});
