import { confirm } from "@/common";
import { type LandEditLayer, MAP_BUTTON_GUARD } from "@/components/map";

export const NO_PLACE_CHOSEN = "请先在地图上选择位置";

export const locateButton = (onPress: () => unknown, icon: "MapLocBtn" | "MapLocBtn2" = "MapLocBtn") =>
  ({ icon, label: "定位", guard: MAP_BUTTON_GUARD, onPress }) as const;

/** Undo, which takes every press, and clear, which asks first. */
export function drawingButtons({ revoke, reset }: LandEditLayer) {
  const clear = async () => {
    if (await confirm("是否清空画布？", "删除提示")) reset();
  };
  return [
    { icon: "RevokeBtn", label: "撤销", onPress: revoke },
    { icon: "CleanBtn", label: "清空", guard: MAP_BUTTON_GUARD, onPress: clear },
  ] as const;
}
