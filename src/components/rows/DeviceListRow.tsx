import { useDictionaries } from "@/common/device/useDictionaries";
import type { DeviceRecord } from "@/records";
import { Picture } from "../base/Picture";
import { colorOf, nameOf } from "../cards/deviceFace";
import { DetailRow, type RowActions } from "./DetailRow";

/** A device by name and number. */
export function DeviceListRow({ info, ...actions }: RowActions & { info: DeviceRecord }) {
  useDictionaries();
  return (
    <DetailRow
      picture={<Picture name="DeviceTypeNode" size={36} tint={colorOf(info)} />}
      title={nameOf(info)}
      detail={`编号:  ${info.device_id}`}
      {...actions}
    />
  );
}
