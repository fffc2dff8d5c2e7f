import { useState } from "react";
import { LEAST_VERTICES, writeOutline } from "@/common/geo/outlines";
import { alert } from "@/common/overlays";
import { useLandEditLayer } from "./useLandEditLayer";

/** The drawing of a new land on a `FarmLandsMap`, from `start` to `stop`. */
export function useLandDrawing() {
  const [active, setActive] = useState(false);
  const { part, vertices, addVertex, revoke, reset } = useLandEditLayer(active);

  return {
    active,
    part,
    /** The text to store, as soon as the vertices enclose something. */
    outline: vertices.length >= LEAST_VERTICES ? writeOutline(vertices) : undefined,
    addVertex,
    revoke,
    start() {
      setActive(true);
      alert("提示", "点击地图绘制地块形状");
    },
    stop() {
      setActive(false);
      reset();
    },
  };
}

export type LandDrawing = ReturnType<typeof useLandDrawing>;
