import JPush from "jpush-react-native";
import { expect, test, vi } from "vitest";
import { pushKit } from "./push.ts";

vi.mock("react-native", () => ({
  NativeModules: { JPushModule: {} },
  PermissionsAndroid: { request: async () => "granted" },
  Platform: { OS: "android", Version: 35 },
}));
vi.mock("./settings", () => ({ settings: { pushAppKey: "key" } }));
vi.mock("jpush-react-native", () => ({
  default: new Proxy({}, { get: (kit: Record<string, unknown>, name: string) => (kit[name] ??= vi.fn()) }),
}));

test("a notification that arrives is news, one that is tapped opens, and one that is wiped away is neither", () => {
  const heard: unknown[] = [];
  const note = (what: string) => (extras: unknown) => void heard.push([what, extras]);
  pushKit?.start({ onMessage: note("message"), onArrived: note("arrived"), onOpened: note("opened") });
  const [[report] = []] = vi.mocked(JPush.addNotificationListener).mock.calls;
  for (const event of ["Arrived", "Dismissed", "Opened"])
    report?.({ notificationEventType: `notification${event}`, extras: { code: "51" } } as never);
  expect(heard).toEqual([
    ["arrived", { code: "51" }],
    ["opened", { code: "51" }],
  ]);
});
