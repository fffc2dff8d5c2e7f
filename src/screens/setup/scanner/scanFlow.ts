import { Constants, message, NavigationServices, navigate, type ParamsOf, Utils, vibrate } from "@/common";
import type { DeviceRef, LngLat, ScannedDeviceRecord } from "@/records";
import { bindDeviceToUser, describeDevice, isNode } from "./binding";
import { parseScanCode } from "./parseScanCode";
import type { ScanGate } from "./ScanGate";

/** How long the gate stays shut, in milliseconds: the code is mostly still in front of the camera. */
const PAUSE = { afterCode: 2000, afterDialog: 1000, afterBinding: 500 };

interface ScannerScreen {
  gate: Pick<ScanGate, "pass" | "rearm">;
  showDevice: (device: ScannedDeviceRecord) => void;
  showMap: (device: ScannedDeviceRecord) => void;
  close: (then?: () => void) => void;
}

const detailOf = ({ device_id, device_type }: DeviceRef) => ({ deviceID: device_id, deviceType: device_type });

/** The steps from a read code to a bound device. Each way ends by opening the gate again or by leaving the scanner. */
export function scanFlow(mode: ParamsOf<"QRCodeScanner">, { gate, showDevice, showMap, close }: ScannerScreen) {
  const { specifyDeviceType: wantedTypes = [], gatewayInfoCache: gateway, justReturnDeviceInfo, callback } = mode;

  function reject(reason: string) {
    message(reason);
    gate.rearm(PAUSE.afterCode);
  }

  function handBack(device: ScannedDeviceRecord) {
    callback?.(device);
    close();
  }

  async function onLabel(label: ScannedDeviceRecord) {
    if (wantedTypes.length > 0 && !wantedTypes.includes(label.device_type))
      return reject(`设备类型不正确，请扫描${wantedTypes.map(Utils.getDeviceTypeName).join("、")}设备`);
    const device = await describeDevice(label);
    if (!device) return gate.rearm(PAUSE.afterCode);
    showDevice(device);
    vibrate(400);
  }

  async function onBarCodeRead(text: string) {
    if (!gate.pass()) return;
    const code = parseScanCode(text);
    switch (code.kind) {
      case "unknown":
        return reject("未知二维码");
      case "unreadable":
        return reject("无法解析内容");
      case "consoleLogin":
        navigate("QRLogin", { token: code.token });
        return gate.rearm(PAUSE.afterCode);
      case "userCard":
        return close(() => callback?.(code.card));
      case "deviceLabel":
        return onLabel(code.label);
    }
  }

  async function onSaveButtonPress(device: ScannedDeviceRecord) {
    if (justReturnDeviceInfo) return handBack(device);
    if (await bindDeviceToUser(device)) {
      if (device.device_type === Constants.GATEWAY && device.version === 2) navigate("EsptouchConfig");
      else if (device.device_type === Constants.Z1) navigate("DeviceDetail", detailOf(device));
      else return close();
    }
    gate.rearm(PAUSE.afterBinding);
  }

  function onNextButtonPress(device: ScannedDeviceRecord) {
    if (justReturnDeviceInfo) return handBack(device);
    if (isNode(device) && !wantedTypes.includes(device.device_type))
      return reject("绑定节点设备需前置绑定网关，或到网关详情下进行节点添加");
    showMap(device);
  }

  async function onLocationConfirm(device: ScannedDeviceRecord, [longitude, latitude]: LngLat) {
    const { device_id, device_type, device_name } = device;
    const parent_device_id = isNode(device) ? gateway?.device_id : undefined;
    // In this one request the server takes the latitude as `gps_x`.
    const place = { gps_x: latitude, gps_y: longitude };
    const bound = await bindDeviceToUser({ device_id, device_type, device_name, parent_device_id, ...place });
    gate.rearm();
    if (!bound) return;
    if (isNode(device)) NavigationServices.push("DeviceDetail", detailOf(device));
    else close();
  }

  return {
    onBarCodeRead,
    onSaveButtonPress,
    onNextButtonPress,
    onLocationConfirm,
    closeDeviceInfoModal: () => gate.rearm(PAUSE.afterDialog),
    closeMapModal: () => gate.rearm(),
  };
}
