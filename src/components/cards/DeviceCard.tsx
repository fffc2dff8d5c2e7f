import { deviceAddress, isSilent } from "@/common/device/texts";
import { useDictionaries } from "@/common/device/useDictionaries";
import { StateTag } from "../states/StateTag";
import { Banner } from "./Banner";
import { colorOf, type DeviceCardProps, DeviceSymbol, nameOf } from "./deviceFace";
import { latestDataOf } from "./latestData";

/** A device on its latest photo or its type's colour, with one latest value. */
export function DeviceCard({ info, onPress }: DeviceCardProps) {
  useDictionaries();
  const latest = latestDataOf(info);
  const silent = isSilent(info.status);
  const photo = silent ? undefined : latest.photo;
  return (
    <Banner
      title={nameOf(info)}
      details={[deviceAddress(info), latest.time]}
      figure={latest.value}
      ground={colorOf(info)}
      photo={photo}
      left={!photo && <DeviceSymbol info={info} />}
      right={silent && <StateTag status={info.status} onColor />}
      onPress={onPress}
    />
  );
}
