import { type Ref, useEffect, useImperativeHandle, useMemo, useState } from "react";
import { Utils } from "@/common";
import { WebPage, type WebPageHandle } from "@/components";
import { panoramaPage } from "@/components/media";
import { PanoControlPanel } from "./PanoControlPanel";
import { panoramaSteering, type Steering } from "./steering";
import { useBackgroundPress } from "./useBackgroundPress";

interface PanoramaBackgroundProps {
  deviceID: string;
  photo: string | undefined;
  ref: Ref<Steering>;
}

/** The latest panorama in its viewer page, which turns with a finger and zooms with two. */
export function PanoramaBackground({ deviceID, photo, ref }: PanoramaBackgroundProps) {
  const [viewer, setViewer] = useState<WebPageHandle>();
  const [attempt, setAttempt] = useState({ number: 0, failed: false });
  const address = Utils.transformToSafeURL(photo);

  // The page and the photo's address arrive in either order.
  useEffect(() => {
    if (address) viewer?.call("init", address);
  }, [viewer, address]);

  const steering = useMemo(() => panoramaSteering((name, ...values) => viewer?.call(name, ...values)), [viewer]);
  useImperativeHandle(ref, () => steering);

  // No finger reaches the page's own button for another try: the sheet's strip lies over it.
  useBackgroundPress(deviceID, () => attempt.failed && setAttempt({ number: attempt.number + 1, failed: false }));

  return (
    <>
      <WebPage
        key={attempt.number}
        own
        label="全景照片"
        uri={panoramaPage("panoViewer2")}
        ground="black"
        onLoad={setViewer}
        onFailure={() => setAttempt({ ...attempt, failed: true })}
      />
      {viewer && address && (
        <PanoControlPanel
          deviceID={deviceID}
          onGyro={() => viewer.call("toggleGyro")}
          onPlanet={(on) => viewer.call(on ? "enterPlanet" : "exitPlanet")}
        />
      )}
    </>
  );
}
