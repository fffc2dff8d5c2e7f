import { beforeEach, expect, onTestFinished, test, vi } from "vitest";
import { listen, type ParamsOf, storeTokens, Utils } from "@/common";
import { shownToast } from "@/common/feedback";
import type { ScannedDeviceRecord } from "@/records";
import { deviceRef } from "../../../../tests/screens/samples";
import { control } from "../../../../tests/support/service";
import { scanFlow } from "./scanFlow";

vi.mock("@/platform/vibration");

const NODES_OF_GATEWAY = { specifyDeviceType: [5, 6], gatewayInfoCache: deviceRef("D040003") };

const label = (id: string) => JSON.stringify(deviceRef(id));
const binds = () => control.requests({ path: "/v1/device/config/bind/**" });

/** The flow on a screen that only notes what becomes of it. */
function scanner(mode: ParamsOf<"QRCodeScanner"> = {}) {
  const steps: string[] = [];
  let shown: ScannedDeviceRecord = deviceRef("D000000");
  const flow = scanFlow(mode, {
    gate: { pass: () => true, rearm: (after = 0) => void steps.push(`rearm ${after}`) },
    showDevice(device) {
      shown = device;
    },
    showMap: () => steps.push("map"),
    close(then) {
      steps.push("close");
      then?.();
    },
  });
  return { ...flow, steps, named: (device_name = "东棚") => ({ ...shown, device_name }) };
}

beforeEach(async () => {
  await storeTokens({ access_token: "demo-1", refresh_token: "unused", expires_in: 86_400 });
  await Utils.syncBaseDataFromServer();
  await control.clearRequests();
  shownToast.set(undefined);
});

test.each([
  ["春种一粒粟", {}, "未知二维码", 0],
  ['{"device_id":"../../user/exit","device_type":1}', {}, "无法解析内容", 0],
  [label("D049001"), NODES_OF_GATEWAY, "设备类型不正确，请扫描电池节点、供电节点设备", 0],
  [label("D019999"), {}, "设备不存在", 1],
  ["tavro_ok", {}, undefined, 0],
])("扫到 %s，两秒后才能再扫", async (text, mode, told, requests) => {
  const { onBarCodeRead, steps } = scanner(mode);
  await onBarCodeRead(text);
  expect([shownToast.get()?.text, steps]).toEqual([told, ["rearm 2000"]]);
  expect(await control.count("/v1/**")).toBe(requests);
});

test.each([
  ["新网关", "D049001", "rearm 500", "添加成功!"],
  ["多功能相机", "D119001", "rearm 500", "添加成功!"],
  ["老网关", "D049002", "close", "添加成功!"],
  ["别人的设备", "D011201", "rearm 500", "设备已被绑定"],
])("确认%s以后，扫码页留下或关掉，绑上了才通知别的页面", async (_, id, step, told) => {
  const events: string[] = [];
  const names = ["refresh_device_manager", "refresh_gateway_binded_nodelist"] as const;
  for (const name of names) onTestFinished(listen(name, () => events.push(name)));
  const { onBarCodeRead, onSaveButtonPress, named, steps } = scanner();
  await onBarCodeRead(label(id));
  await onSaveButtonPress(named("1号棚#2&x=1"));

  expect([shownToast.get()?.text, steps, events]).toEqual([told, [step], told === "添加成功!" ? names : []]);
  expect((await binds()).map(({ query }) => query)).toEqual([{ device_name: "1号棚#2&x=1" }]);
});

test.each([
  ["D059001", NODES_OF_GATEWAY, 39.8, ["rearm 0"], { parent_id: "D040003", gps_x: "39.8" }],
  ["D129001", {}, 0, ["rearm 0", "close"], {}],
])("在地图上放好 %s：纬度作为 gps_x 发出，0 不发", async (id, mode, latitude, after, query) => {
  const { onBarCodeRead, onNextButtonPress, onLocationConfirm, named, steps } = scanner(mode);
  await onBarCodeRead(label(id));
  onNextButtonPress(named());
  await onLocationConfirm(named(), [116.4, latitude]);
  expect(steps).toEqual(["map", ...after]);
  expect((await binds()).map(({ query }) => query)).toEqual([{ device_name: "东棚", gps_y: "116.4", ...query }]);
});

test("没有网关不能绑节点；只要说明的页面却能拿到它，什么也不绑", async () => {
  const plain = scanner();
  await plain.onBarCodeRead(label("D059001"));
  plain.onNextButtonPress(plain.named());
  expect([shownToast.get()?.text, plain.steps]).toEqual([expect.stringContaining("前置绑定网关"), ["rearm 2000"]]);

  const callback = vi.fn();
  const asking = scanner({ justReturnDeviceInfo: true, callback });
  await asking.onBarCodeRead('{"device_id":"D059001","device_type":5,"name":"标签上的","batch":7}');
  asking.onNextButtonPress(asking.named());
  await asking.onSaveButtonPress(asking.named());
  const described = [{ device_id: "D059001", name: "电池节点9001", batch: 7, device_name: "东棚" }];
  expect(callback.mock.calls).toMatchObject([described, described]);
  expect([asking.steps, await binds()]).toEqual([["close", "close"], []]);
});
