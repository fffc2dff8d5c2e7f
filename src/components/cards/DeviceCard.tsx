import { deviceAddress } from "@/common/device/texts";
import { Banner } from "./Banner";
import { colorOf, type DeviceCardProps, DeviceSymbol, isSwitchedOff, nameOf } from "./deviceFace";
import { latestDataOf } from "./latestData";

/** A device on its latest photo or its type's colour, with one latest value. */
export function DeviceCard({ info, onPress }: DeviceCardProps) {
  const latest = latestDataOf(info);
  const photo = isSwitchedOff(info) ? undefined : latest.photo;
  return (
    <Banner
      title={nameOf(info)}
      details={[deviceAddress(info), latest.time]}
      figure={latest.value}
      ground={colorOf(info)}
      photo={photo}
      left={!photo && <DeviceSymbol info={info} />}
      onPress={onPress}
    />
  );
}
