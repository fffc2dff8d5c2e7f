// @vitest-environment jsdom
import { act, renderHook, waitFor } from "@testing-library/react";
import { expect, onTestFinished, test } from "vitest";
import { storeTokens } from "@/common";
import type { GrowthAnalysisRecord } from "@/records";
import { control } from "../../../../../tests/support/service";
import { useGrowthData } from "./useGrowthData";

const SENSORS = "/v1/device/config/node/function/config/list/**";
const STATISTICS = "/v1/data/collection/v2/day/**";

async function openReport(...ids: string[]) {
  await storeTokens({ access_token: "demo-1", refresh_token: "unused", expires_in: 86_400 });
  const devices = ids.map((device_id) => ({ device_id, device_type: Number(device_id.slice(1, 3)), device_name: "" }));
  const period = { start_time: "2024-03-01", end_time: "2024-03-09" };
  const report: GrowthAnalysisRecord = { id: "A1", name: "", farm_id: "", ...period, data_cycle_devices: devices };
  const { result, unmount } = renderHook(() => useGrowthData(report));
  onTestFinished(unmount);
  const loaded = () => waitFor(() => expect(result.current.days.loading).toBe(false), { timeout: 10_000 });
  await loaded();
  const choose = (choice: (growth: typeof result.current) => void) => {
    act(() => choice(result.current));
    return loaded();
  };
  return { result, choose };
}

test.each([
  ["D010001", "chart", { device_id: "D010001" }, undefined],
  ["D050001", "dynamic", { node_id: "D050001" }, "S100001"],
  ["D110001", "dynamic", { gate_id: "D110001", node_id: "D110001" }, "T120001"],
  ["D140001", "vesk", { device_id: "D140001" }, "S130001"],
])("%s is asked at its family's endpoint", async (id, ending, keys, sensor_version) => {
  const { result } = await openReport(id);
  const kind = { device_type: String(Number(id.slice(1, 3))), sensor_version };
  const [asked] = await control.requests({ path: STATISTICS });

  expect(asked?.path.split("/").at(-1)).toBe(ending);
  expect(asked?.query).toEqual({
    ...kind,
    ...keys,
    start_time: "2024-03-01 00:00:00",
    end_time: "2024-03-09 23:59:59",
  });
  expect(await control.queries("/v1/device/field/config")).toEqual([kind]);
  expect(result.current.dataType?.name).toBe("空气温度");
});

test("sensors are asked for until they have come once, and only device and sensor load the days", async () => {
  await control.answer({ path: SENSORS, body: { code: 500, msg: "服务繁忙" } });
  const { result, choose } = await openReport("D060001");
  expect(result.current.days.error).toBe("服务繁忙");

  await choose((growth) => growth.chooseDevice(0));
  await choose((growth) => growth.chooseDevice(0));
  await choose((growth) => growth.chooseSensor(1));
  await choose((growth) => growth.chooseStatType("min"));
  await choose((growth) => growth.chooseDataType(1));

  expect(result.current).toMatchObject({ dataType: { data_type: 4 }, statType: "avg" });
  expect([await control.count(SENSORS), await control.count(STATISTICS)]).toEqual([2, 3]);
});

test("a node without sensors asks for no data types and no days", async () => {
  const { result } = await openReport("D060002");
  expect(result.current).toMatchObject({ sensors: [], dataTypes: [], days: { error: undefined } });
  expect([await control.count("/v1/device/field/config"), await control.count(STATISTICS)]).toEqual([0, 0]);
});
