import { useParams } from "@/common/navigation";
import { PopView } from "../overlays/PopView";
import { useOverlay } from "../overlays/useOverlay";
import { WheelChoice } from "./WheelChoice";

export function WheelSheetModal() {
  const { list, initIndex, callback } = useParams("WheelSheetModal");
  const { frame, leave } = useOverlay();
  return (
    <PopView {...frame} label="请选择">
      <WheelChoice
        list={list}
        initIndex={initIndex}
        onCancel={leave}
        onConfirm={(indexes) => leave(() => callback?.(indexes))}
      />
    </PopView>
  );
}
