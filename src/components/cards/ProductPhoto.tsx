import { ImageAssets, MapMarkerIcons, ProductPhotos } from "@/assets";
import { SOILD } from "@/common/constants/devices";
import { getDeviceIcon, getDeviceIcon2, getProductPhoto } from "@/common/device/looks";
import { Picture, type PictureProps } from "../base/Picture";

/** What a device of this type looks like; its map marker where there is no photo. */
export function ProductPhoto({ deviceType, size }: { deviceType: number; size: PictureProps["size"] }) {
  const photo = deviceType === SOILD ? ProductPhotos.SoilProbe : getProductPhoto(deviceType);
  if (photo !== ImageAssets.NULL) return <Picture source={photo} size={size} />;
  // Without an icon of its own, a type has the field monitor's camera as its marker: better no picture than that one.
  return getDeviceIcon(deviceType) && <Picture source={MapMarkerIcons[getDeviceIcon2(deviceType)]} size={104} />;
}
