// @vitest-environment jsdom
import { act, cleanup, fireEvent, render, screen } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { COLLECTION_SENSOR, CONTROL_SENSOR } from "@/common/constants/devices";
import type { SensorConfigRecord } from "@/records";
import { store } from "@/store";
import { DeviceListRow } from "./DeviceListRow";
import { SensorConfigRow } from "./SensorConfigRow";

beforeEach(() => void vi.useFakeTimers());
afterEach(cleanup);

const functionOf = (fields: Partial<SensorConfigRecord>) => ({ config_name: "水泵", ...fields }) as SensorConfigRecord;

test("a device's row tells its number, and deleting does not open it", () => {
  const on = { onPress: vi.fn(), onDelete: vi.fn() };
  render(
    <Provider store={store}>
      <DeviceListRow info={{ device_id: "D1", device_type: 6, name: "东棚" }} {...on} />
    </Provider>,
  );
  fireEvent.click(screen.getByLabelText("删除东棚"));
  expect([on.onDelete.mock.calls.length, on.onPress.mock.calls.length]).toEqual([1, 0]);
  fireEvent.click(screen.getByText("编号: D1"));
  expect(on.onPress).toHaveBeenCalledOnce();
});

test.each([
  { state: "closed", control_status: 0, checked: "false", asked: [[true]] },
  { state: "open", control_status: 1, checked: "true", asked: [[false]] },
  { state: "opening", control_status: 2, checked: "true", asked: [] },
  { state: "closing", control_status: 3, checked: "false", asked: [] },
])("the switch of an output that is $state", async ({ control_status, checked, asked }) => {
  const on = { onPress: vi.fn(), onSwitch: vi.fn() };
  render(<SensorConfigRow info={functionOf({ sensor_type: CONTROL_SENSOR, control_status })} {...on} />);
  expect(screen.getByRole("switch").getAttribute("aria-checked")).toBe(checked);
  fireEvent.click(screen.getByRole("switch"));
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(on.onSwitch.mock.calls).toEqual(asked);
  expect(on.onPress).not.toHaveBeenCalled();
});

test("a collecting function has its interval and no switch", () => {
  const info = functionOf({ sensor_type: COLLECTION_SENSOR, time_config: [{ interval_time: 30 }] });
  expect(render(<SensorConfigRow info={info} onSwitch={vi.fn()} />).container.textContent).toContain("采集间隔30分钟");
  expect(screen.queryByRole("switch")).toBeNull();
});
