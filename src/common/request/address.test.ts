import { afterEach, expect, test, vi } from "vitest";
import { settings } from "@/platform/settings";
import { address, withQuery } from "./address";

const { apiBase, backOfficeBase, backOfficeWeb } = settings;

afterEach(() => vi.unstubAllEnvs());

test.each([
  [address("getDeviceBaseInfo", ["D1"]), `${apiBase}/device/config/scan/D1`],
  [address("getSensorsOfNode", ["D1", 0]), `${apiBase}/device/config/node/function/config/list/D1/0`],
  [address("addLand"), `${apiBase}/farm/landparcel/`],
  [address("getChannelRecord", ["C2"]), `${apiBase}/message//channel/chat/record/listBySendTime/C2`],
  [address("searchForUser", ["../x?y#z"]), `${backOfficeBase}/user/back/user/filter/..%2Fx%3Fy%23z`],
  [address("shareFarmURL", [], { shareId: "a&b" }), `${backOfficeWeb}/farmShare/#/shareFarm?shareId=a%26b`],
  [withQuery("x", { a: 0, b: "", c: null, d: undefined, e: [1, "2,3"] }), "x?a=0&b=&e=1,2%2C3"],
  [withQuery("x?a=1", { b: "东 区" }), "x?a=1&b=%E4%B8%9C%20%E5%8C%BA"],
])("builds %s", (built, expected) => expect(built).toBe(expected));

test.each(["", ".", "..", null, undefined])("refuses the id %j", (id) => {
  expect(() => address("delOwnFarm", [id])).toThrow();
});

async function servicesWith(testServer: string) {
  vi.stubEnv("EXPO_PUBLIC_TEST_SERVER", testServer);
  vi.resetModules();
  return import("./Services");
}

test("the test server takes over both bases in the same table, but not the share pages", async () => {
  const { Services, switchToServer } = await servicesWith("https://test.example");
  const production = { ...Services };

  switchToServer(1);
  switchToServer(2);
  expect(Services).toMatchObject({
    getDeviceBaseInfo: "https://test.example:8060/device/config/scan/",
    searchForUser: "https://test.example:8060/user/back/user/filter/",
    shareFarmURL: production.shareFarmURL,
  });
  switchToServer(0);
  expect(Services).toEqual(production);
});

test.each([
  ["http://test.example", "https://test.example"],
  ["HTTP://192.168.1.9", "https://192.168.1.9"],
  ["test.example", "https://test.example"],
  ["http://localhost.example", "https://localhost.example"],
  ["http://127.0.0.1", "http://127.0.0.1"],
])("no password crosses a network in the clear: the test server %s", async (setting, asked) => {
  const { Services, switchToServer } = await servicesWith(setting);
  switchToServer(1);
  expect(Services.oauth).toBe(`${asked}:8060/auth/oauth/token`);
});

test("a build without a test server stays on production", async () => {
  const { Services, switchToServer } = await servicesWith("");
  switchToServer(1);
  expect(Services.oauth).toBe(`${apiBase}/auth/oauth/token`);
});
