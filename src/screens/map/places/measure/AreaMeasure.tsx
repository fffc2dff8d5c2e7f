import { useEffect, useMemo, useRef } from "react";
import { alert, areaOf, confirm, LEAST_VERTICES, message, Utils } from "@/common";
import { Dialog, NavButton, ThemeBackgroundContainer, useDialog } from "@/components";
import { MapDock, SatelliteMap, useLandEditLayer } from "@/components/map";
import type { LngLat } from "@/records";
import { drawingButtons, locateButton } from "../../controls";
import { MapHeader } from "../../MapHeader";
import { useCamera } from "../../useCamera";
import { labelPart } from "./labelPart";
import { ResultBox } from "./ResultBox";

/** Measures a field whose corners the user taps on the map. Nothing of it is stored. */
export function AreaMeasure() {
  const camera = useCamera();
  const drawing = useLandEditLayer(true);
  const corners = drawing.vertices;
  const labels = useMemo(() => labelPart(corners), [corners]);
  const result = useDialog<number>();

  const hint = useRef<Promise<unknown>>(undefined);
  useEffect(() => {
    hint.current = confirm("点击地图进行地块绘制，绘制完成后，点击右上角按钮计算获取更多信息。");
  }, []);
  const start = () => camera.start(hint.current);

  const search = (text: string) => text && camera.goToAddress(text, { onNotFound: () => message("解析失败") });

  const addCorner = (position: LngLat) => {
    camera.stay();
    drawing.addVertex(position);
  };

  const measure = () => {
    if (corners.length < LEAST_VERTICES) alert("提示", "请绘制完整的多边形，至少需要3个顶点");
    else result.show(Utils.fixNumber(areaOf(corners), 2));
  };

  return (
    <ThemeBackgroundContainer>
      <MapHeader
        title="面积测量"
        right={<NavButton label="测算" bold onPress={measure} />}
        search={{ placeholder: "输入地址查找位置", onSubmit: search }}
      />
      <SatelliteMap
        ref={camera.map}
        parts={[drawing.part, labels]}
        onReady={start}
        onUserMove={camera.stay}
        onPress={addCorner}
      />
      <MapDock buttons={[...drawingButtons(drawing), locateButton(camera.goToUser)]} />
      <Dialog {...result.frame} label="计算结果" closeOnMask>
        <ResultBox key={result.turn} squareMetres={result.subject ?? 0} onClose={result.leave} />
      </Dialog>
    </ThemeBackgroundContainer>
  );
}
