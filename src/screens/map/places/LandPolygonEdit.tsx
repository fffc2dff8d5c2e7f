import { useEffect, useRef, useState } from "react";
import { boundsOf, centerOf, LEAST_VERTICES, parseOutline, toast, useNav, useParams, writeOutline } from "@/common";
import { NavButton, Page } from "@/components";
import { MapDock, type MapHandle, PLACE_ZOOM, SatelliteMap, useLandEditLayer } from "@/components/map";
import { drawingButtons } from "../controls";

const MARGIN = 20;

/** Draws or redraws the outline of a land, and hands its text back to the land form. */
export function LandPolygonEdit() {
  const { coords, color, callback } = useParams("LandPolygonEdit");
  const { close } = useNav();
  const map = useRef<MapHandle>(null);
  const drawing = useLandEditLayer(true);
  const [stored] = useState(() => parseOutline(coords));
  const isRedrawn = stored.length > 0;

  const { init } = drawing;
  useEffect(() => {
    if (isRedrawn) init(stored, color);
  }, [init, isRedrawn, stored, color]);

  const save = () => {
    if (drawing.vertices.length < LEAST_VERTICES) return toast("请绘制完整的图像");
    callback?.(writeOutline(drawing.vertices, coords));
    close();
  };

  return (
    <Page
      title="画地块"
      left={<NavButton label="取消" tone="textSub" onPress={close} />}
      right={<NavButton label="保存" bold onPress={save} />}
    >
      <SatelliteMap
        ref={map}
        parts={[drawing.part]}
        initial={isRedrawn ? { center: centerOf(stored), zoom: PLACE_ZOOM } : undefined}
        onReady={() => isRedrawn && map.current?.fitBounds(boundsOf(stored), MARGIN)}
        onPress={drawing.addVertex}
      />
      <MapDock buttons={drawingButtons(drawing)} />
    </Page>
  );
}
