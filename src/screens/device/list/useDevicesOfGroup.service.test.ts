// @vitest-environment jsdom
import { act, renderHook, waitFor } from "@testing-library/react";
import { expect, test } from "vitest";
import { emit, storeTokens } from "@/common";
import { control } from "../../../../tests/support/service";
import { useDevicesOfGroup } from "./useDevicesOfGroup";

const GROUP = { device_type: 2, deviceIdList: ["D020001", "D020002", "D020003"], farm_id: "", land_id: "" };

test("在别处改了名字，只有那台设备的一行跟着改，不再请求", async () => {
  await storeTokens({ access_token: "demo-1", refresh_token: "unused", expires_in: 86_400 });
  const { result, unmount } = renderHook(() => useDevicesOfGroup(GROUP));
  const names = () => result.current.devices.rows.map(({ name }) => name);
  await waitFor(() => expect(names()).toHaveLength(3), { timeout: 10_000 });

  act(() => {
    emit("updateDeviceList", { device_id: "D020003", patch: { name: "东棚全景" } });
    emit("updateDeviceList", { device_id: "D010001", patch: { name: "别的列表里的设备" } });
  });

  expect(names()).toEqual(["全景监测仪1", "全景监测仪2", "东棚全景"]);
  expect(result.current.devices.loading).toBe(false);
  expect(await control.requests({ path: "/v1/device/config/device/2/list" })).toHaveLength(1);
  unmount();
});
