import { beforeEach, expect, test, vi } from "vitest";
import { control } from "../../tests/support/service";
import { AuthManager } from "./request";
import { WidgetSharedDataManager } from "./WidgetSharedDataManager";

const files = vi.hoisted((): Record<string, unknown> => ({}));
vi.mock("@/platform/widgetFiles", () => ({
  hasWidget: true,
  writeWidgetFile: (name: string, text: string) => Object.assign(files, { [name]: JSON.parse(text) }) && "done",
}));

const path = "/v1/device/common/list/condition";

function page(page_no: string, types: number[], delay_ms = 0) {
  const data_list = types.map((device_type) => ({ device_id: `P${page_no}`, device_type, name: "东区" }));
  return control.answer({
    path,
    query: { page_no },
    delay_ms,
    body: { code: 200, data: { data_list, total_page: 5 } },
  });
}

beforeEach(() => {
  AuthManager.setAuthInfo({ access_token: "demo-1", refresh_token: "-", expires_in: 7200, auth_time: Date.now() });
});

test("the widget gets the collecting devices in page order; a failed page costs only its own", async () => {
  await page("0", [4, 5, 12, 15]);
  await page("1", [1], 100);
  await control.answer({ path, query: { page_no: "2" }, status: 503 });
  await page("3", []);
  await page("4", [14]);
  await WidgetSharedDataManager.widgetSync();

  expect(files["deviceList.json"]).toEqual([
    { deviceID: "P0", deviceType: "5", deviceName: "东区" },
    { deviceID: "P1", deviceType: "1", deviceName: "东区" },
    { deviceID: "P4", deviceType: "14", deviceName: "东区" },
  ]);
  expect(files["collectDataType.json"]).toMatchObject({ 1: { type: 1 } });
});

test("a hundred pages are asked for three at a time, and not at all once the user has left", async () => {
  const data = { data_list: [{ device_id: "D1", device_type: 1 }], total_page: 100 };
  await control.answer({ path, query: { page_no: "0" }, body: { code: 200, data } });
  const send = globalThis.fetch;
  const asked: string[] = [];
  const spy = vi.spyOn(globalThis, "fetch").mockImplementation(async (address, options) => {
    const page_no = String(address).match(/page_no=(\d+)/)?.[1];
    if (page_no) asked.push(page_no);
    const answer = await send(address, options);
    if (page_no === "1") {
      AuthManager.setAuthInfo({});
      WidgetSharedDataManager.forgetDevices();
    }
    return answer;
  });
  await WidgetSharedDataManager.widgetSync();
  spy.mockRestore();

  expect(asked).toEqual(["0", "1", "2", "3"]);
  expect(files["deviceList.json"]).toEqual([]);
});
