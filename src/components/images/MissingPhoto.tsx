import { useNextTries } from "@/common/loading/useNextTries";
import { fetchRemoteImage } from "@/platform/remoteImage";
import { Picture, type PictureProps } from "../base/Picture";

interface MissingPhotoProps extends PictureProps {
  address: string;
  onArrival: () => void;
}

/** Stands in for a photo that did not load, until it does. */
export function MissingPhoto({ address, onArrival, ...picture }: MissingPhotoProps) {
  useNextTries(true, async () => {
    if (await fetchRemoteImage(address)) onArrival();
  });
  return <Picture {...picture} />;
}
