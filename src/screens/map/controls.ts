// The buttons and words that several maps share.
import { confirmRemoval } from "@/common";
import type { IconButtonProps } from "@/components";
import type { FeatureProperties, LandEditLayer } from "@/components/map";

export const NO_PLACE_CHOSEN = "请先在地图上选择位置";

export const locateButton = (
  onPress: () => unknown,
  icon: "MapLocBtn" | "MapLocBtn2" = "MapLocBtn2",
): IconButtonProps => ({ icon, label: "定位", onPress });

/** Undo, which takes every press, and clear, which asks first. */
export function drawingButtons({ revoke, reset }: LandEditLayer): IconButtonProps[] {
  const clear = async () => {
    if (await confirmRemoval("是否清空画布？", "删除提示")) reset();
  };
  return [
    { icon: "RevokeBtn", label: "撤销", onPress: revoke },
    { icon: "CleanBtn", label: "清空", onPress: clear },
  ];
}

/** Tells the highlighted marker from the plain one below it. */
export const selectedLabel = ({ name, id }: FeatureProperties) => `已选中 ${name || id}`;
