// @vitest-environment jsdom
import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { MapMarkerIcons } from "@/assets";
import type { LandParcelRecord } from "@/records";
import { getDeviceIcon } from "./markers";
import type { MapPart } from "./parts";
import { useLandEditLayer } from "./useLandEditLayer";
import { useLandLayers } from "./useLandLayers";

const featureCounts = ({ sources }: MapPart) => sources.map(({ data }) => data.features.length);

test("every kind of device has a marker in every state", () => {
  for (let type = 0; type <= 16; type++)
    for (const version of [1, 2, null])
      for (const status of ["online", "unused"])
        for (const selected of [false, true])
          expect(MapMarkerIcons).toHaveProperty(getDeviceIcon(type, version, status, selected));
  expect([getDeviceIcon(4, 2, "online", true), getDeviceIcon(4, 2, "unused")]).toEqual([
    "Gateway2Sel",
    "GatewayOffline",
  ]);
});

test("两个顶点只有线，三个才有面；清空后颜色不变", () => {
  const { result } = renderHook(() => useLandEditLayer(true));
  const after = (step: () => void) => {
    act(step);
    return featureCounts(result.current.part);
  };
  const { init, addVertex, revoke, reset } = result.current;

  expect(after(revoke)).toEqual([0, 0, 0]);
  expect(after(() => init([[116, 40]], "#C2185B"))).toEqual([0, 0, 1]);
  expect(after(() => addVertex([117, 40]))).toEqual([0, 1, 2]);
  expect(after(() => addVertex([117, 41]))).toEqual([1, 1, 3]);
  expect(after(revoke)).toEqual([0, 1, 2]);
  expect(after(reset)).toEqual([0, 0, 0]);
  expect(result.current.part.layers[0]?.paint).toMatchObject({ "fill-color": "#C2185B" });
});

test("删除地块后，它的预警和选中框一起消失", () => {
  const coordinates = "[[30,120],[30.1,120],[30.1,120.1]]";
  const warned = { land_parcel_id: "L1", land_parcel_name: "东地", coordinates, warning_num: 3 };
  const quiet = { land_parcel_id: "L2", land_parcel_name: "西地", coordinates };
  const broken = { ...warned, land_parcel_id: "L3", coordinates: "[" };
  const onWarningPress = vi.fn();
  const { result, rerender } = renderHook(
    (lands: LandParcelRecord[]) => useLandLayers({ lands, selectedId: "L1", onWarningPress }),
    { initialProps: [warned, quiet, broken] },
  );
  const pressBadge = () => result.current.sources.at(-1)?.onPress?.({ key: "L1" });

  expect(featureCounts(result.current)).toEqual([2, 1, 1, 1]);
  expect(result.current.pulseLayer).toBeDefined();
  pressBadge();

  rerender([quiet, broken]);
  expect(featureCounts(result.current)).toEqual([1, 0, 0, 0]);
  expect(result.current.pulseLayer).toBeUndefined();
  pressBadge();
  expect(onWarningPress.mock.calls).toEqual([[warned]]);
});
