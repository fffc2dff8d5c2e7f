import { expect, test, vi } from "vitest";
import { messageTarget } from "./targets";

const navigate = vi.hoisted(() => vi.fn());
vi.mock("@/common/navigation/NavigationServices", () => ({ navigate, NavigationServices: {} }));

const device = { device_id: "D1", device_type: 1 };
const onDevice = { type: "device", deviceID: "D1", deviceType: 1 };

test.each([
  [{ code: "19", id: "F6", farm_id: "F1" }, ["FarmDetail", { farmID: "F6" }]],
  [{ code: "18", farm_id: 7 }, ["FarmDetail", { farmID: "7" }]],
  [{ code: "13", farm_id: "F1" }, ["CommentList", { type: "farm", farmID: "F1" }]],
  [
    { code: "12", farm_id: "F1", parent_review_id: "N1" },
    ["CommentDetail", { type: "farm", farmID: "F1", messageID: "N1" }],
  ],
  [{ code: "21", device_id: "D1", device_type: "1" }, ["DeviceMonitor", { device }]],
  [{ code: "20", ...device }, ["DeviceMonitor", { device }]],
  [{ code: "42", device_id: "D1", device_type: "15" }, ["ControllerDetail", { deviceID: "D1" }]],
  [{ code: "6", ...device }, ["CommentList", onDevice]],
  [{ code: "8", ...device, message_id: "N1" }, ["CommentDetail", { ...onDevice, messageID: "N1" }]],
  [{ code: "45" }, ["AnnualReport"]],
  [{ code: "50", item_id: "T1", farm_plan_id: "J1" }, ["TaskDetail", { taskInfo: { id: "T1", farm_plan_id: "J1" } }]],
])("%j opens its target", (extra, destination) => {
  navigate.mockClear();
  messageTarget(JSON.stringify(extra))?.();
  expect(navigate.mock.calls).toEqual([destination]);
});

test.each([null, "", "{oops", "null", '{"code":"4"}', '{"code":19,"id":"F6"}', '{"code":"42","device_id":"D1"}'])(
  "%s has no target",
  (extra) => expect(messageTarget(extra)).toBeUndefined(),
);
