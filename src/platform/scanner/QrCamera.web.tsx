// Not expo-camera: in a browser it fetches its reader from a foreign host.
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { readPixels } from "./readPicture.web";
import type { CameraAccess, QrCameraProps } from "./types";

const LOOK_EVERY_MS = 200;

/** A browser asks when the stream is opened, and its refusal is a failure of the camera like any other. */
export const askForCamera = async (): Promise<CameraAccess> => "granted";

// `async`, because a page that is not secure has no `mediaDevices` at all.
const openStream = async () => navigator.mediaDevices.getUserMedia({ video: { facingMode: "environment" } });

function closeStream(stream: MediaStream) {
  for (const track of stream.getTracks()) track.stop();
}

export function QrCamera({ torch, onReady, onText, onFailure }: QrCameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream>();

  const fail = useEffectEvent(onFailure);
  useEffect(() => {
    const opening = openStream();
    opening.then(setStream, () => fail());
    return () => void opening.then(closeStream, () => {});
  }, []);

  const look = useEffectEvent((view: HTMLVideoElement) => {
    const text = view.videoWidth > 0 ? readPixels(view, view.videoWidth, view.videoHeight) : undefined;
    if (text !== undefined) onText(text);
  });
  useEffect(() => {
    const view = video.current;
    if (!stream || !view) return;
    view.srcObject = stream;
    const timer = setInterval(() => look(view), LOOK_EVERY_MS);
    return () => clearInterval(timer);
  }, [stream]);

  useEffect(() => {
    // Most cameras of computers have no light, and some refuse to be asked for one.
    const light = { torch } as MediaTrackConstraintSet;
    for (const track of stream?.getVideoTracks() ?? []) track.applyConstraints({ advanced: [light] }).catch(() => {});
  }, [stream, torch]);

  return <video ref={video} autoPlay muted playsInline onPlaying={onReady} style={FILL} />;
}

const FILL = { position: "absolute", width: "100%", height: "100%", objectFit: "cover" } as const;
