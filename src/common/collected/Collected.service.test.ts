import { beforeEach, expect, test } from "vitest";
import type { CollectTarget } from "@/records";
import { control } from "../../../tests/support/service";
import { AuthManager } from "../request";
import { Collected } from "./Collected";
import { lastDays, wholeDays } from "./spans";
import { hasSensors, selectCollectEndpoint } from "./targets";

beforeEach(() => {
  AuthManager.setAuthInfo({ access_token: "demo-1", refresh_token: "-", expires_in: 7200, auth_time: Date.now() });
});

async function lastAsked() {
  const { path, query } = (await control.requests({ path: "/v1/data/**" })).at(-1) ?? {};
  const { start_time: _from, end_time: _to, ...keys } = query ?? {};
  return `${path?.replace("/v1/data/collection/v2/", "")}?${decodeURIComponent(`${new URLSearchParams(keys)}`)}`;
}

test.each([
  { id: "D010001", type: 1, ending: "", keys: "device_id=D010001" },
  { id: "D050001", type: 5, ending: "/dynamic", keys: "node_id=D050001&sensor_version=S" },
  { id: "D060001", type: 6, ending: "/dynamic", keys: "node_id=D060001&sensor_version=S" },
  { id: "D110001", type: 11, ending: "/dynamic", keys: "gate_id=D110001&node_id=D110001&sensor_version=Z" },
  { id: "D140001", type: 14, ending: "/vesk", keys: "device_id=D140001&sensor_version=S130001" },
])("a device of type $type is asked in its own family", async ({ id, type, ending, keys }) => {
  const device = { device_id: id, device_type: type };
  const [target = device]: CollectTarget[] = (hasSensors(type) && (await Collected.sensors(device)).data) || [];

  expect((await Collected.history(target, lastDays(1), { page_no: 0, page_size: 2 })).data?.data_list).toHaveLength(2);
  expect(await lastAsked()).toContain(`history${ending}?device_type=${type}&page_no=0&page_size=2&${keys}`);
  expect((await Collected.statistics(target, "daily", lastDays(7))).code).toBe(200);
  expect(await lastAsked()).toContain(`day/chart${ending}?device_type=${type}&${keys}`);
  expect((await Collected.statistics(target, "monthly", lastDays(7))).code).toBe(200);
  expect(await lastAsked()).toContain(`month/chart${ending}?device_type=${type}&${keys}`);
});

test.each([
  ["D010001", 1, "device_id=D010001&device_type=1"],
  ["D040001", 4, "device_type=4&gate_id=D040001"],
  ["D050001", 5, "device_type=5&node_id=D050001"],
  ["D110001", 11, "device_type=11&gate_id=D110001&node_id=D110001"],
  ["D140001", 14, "device_type=14&device_id=D140001"],
])("the latest values of %s", async (device_id, device_type, query) => {
  expect((await Collected.latest({ device_id, device_type })).code).toBe(200);
  expect((await lastAsked()).split("?")[1]).toBe(query);
});

test("a gateway's history is a plain device's, and a node without a sensor still sends the key", () => {
  expect(selectCollectEndpoint({ device_type: 4, device_id: "G" }, "history").keys).toEqual({ device_id: "G" });
  expect(selectCollectEndpoint({ device_type: 5, node_id: "N" }, "daily").keys).toEqual({
    node_id: "N",
    sensor_version: "",
  });
});

test("whole days run from midnight to the last second", () => {
  expect(wholeDays(new Date(2024, 2, 5, 9), new Date(2024, 10, 7, 9), "-")).toEqual({
    start_time: "2024-03-05 00:00:00",
    end_time: "2024-11-07 23:59:59",
  });
});
