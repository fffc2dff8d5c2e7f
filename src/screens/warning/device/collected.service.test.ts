import { beforeEach, expect, test } from "vitest";
import { AuthManager } from "@/common";
import { deviceRef } from "../../../../tests/screens/samples";
import { control } from "../../../../tests/support/service";
import { fetchDeviceDataTypes, fetchLatestValues } from "./collected";

beforeEach(() => {
  AuthManager.setAuthInfo({ access_token: "demo-1", refresh_token: "-", expires_in: 7200, auth_time: Date.now() });
});

test.each([
  ["D010001", { device_type_list: [1] }],
  ["D060001", { node_id_list: ["D060001"] }],
  ["D110001", { transfer_id_list: ["D110001"] }],
  ["D140001", { vesk_id_list: ["D140001"] }],
])("%s 按自己的类别去问，每种数据类型只列一次，并且都有最新值", async (id, asked) => {
  const { data: types } = await fetchDeviceDataTypes(deviceRef(id));
  const [sent] = await control.requests({ path: "/v1/device/field/config/multiple" });
  expect(sent?.body).toEqual({
    vesk_id_list: [],
    device_type_list: [],
    node_id_list: [],
    transfer_id_list: [],
    ...asked,
  });
  expect(types).not.toEqual([]);
  expect(types).toEqual([...new Set(types)]);

  const { data: latest } = await fetchLatestValues(deviceRef(id));
  for (const type of types) expect(latest?.[type]).toBeTypeOf("number");
});

test("两个传感器报同一种数据，取后一个的", async () => {
  const data = [{ collect_data: { 1: 20, 2: 60 } }, { collect_data: null }, { collect_data: { 1: 0 } }];
  await control.answer({ path: "/v1/data/collection/v2/latest", body: { code: 200, data } });
  expect((await fetchLatestValues(deviceRef("D140001"))).data).toEqual({ 1: 0, 2: 60 });
});
