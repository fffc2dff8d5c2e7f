import { useEffect, useEffectEvent } from "react";
import { useAppEvent } from "@/common/events";
import { fetchRemoteImage } from "@/platform/remoteImage";
import { Picture, type PictureProps } from "../base/Picture";

/** In seconds after the failure. A longer loss ends the socket, which tells when the line is back. */
const NEXT_TRIES = [3, 10, 30];

interface MissingPhotoProps extends PictureProps {
  address: string;
  onArrival: () => void;
}

/** Stands in for a photo that did not load, until it does: a weak line loses photos as it loses answers. */
export function MissingPhoto({ address, onArrival, ...picture }: MissingPhotoProps) {
  const tryAgain = async () => {
    if (await fetchRemoteImage(address)) onArrival();
  };
  const onTimer = useEffectEvent(tryAgain);

  useAppEvent("connectionRestored", tryAgain);
  useEffect(() => {
    const timers = NEXT_TRIES.map((seconds) => setTimeout(() => onTimer(), seconds * 1000));
    return () => {
      for (const timer of timers) clearTimeout(timer);
    };
  }, []);

  return <Picture {...picture} />;
}
