import { Constants, confirmRemoval, navigate, saveFarmSharing, write } from "@/common";
import { useDialog } from "@/components";
import { type LandDrawing, landActions, type useFarmElements } from "@/components/map";
import type { FarmRecord, LandParcelRecord } from "@/records";
import type { FarmFocus } from "./useFarmFocus";

/** What the owner does with the farm and its lands. The map and the cards follow once the server has agreed. */
export function useFarmActions(elements: ReturnType<typeof useFarmElements>, focus: FarmFocus, drawing: LandDrawing) {
  const review = useDialog();
  const lands = landActions(elements, drawing, focus.unmark);

  const share = async (farm: FarmRecord) => {
    if (farm.audit_status !== Constants.AUDIT_PASS) return review.show();
    await write(saveFarmSharing(farm.id, farm.share !== 1));
  };

  const goFarmReview = (farm: FarmRecord) => review.leave(() => navigate("FarmReview", { farmID: farm.id }));

  const deleteLand = async (land: LandParcelRecord) => {
    if (await confirmRemoval(`是否删除地块“${land.land_parcel_name}”?`, "删除"))
      await lands.deleteLand(land, { message: "删除成功" });
  };

  return { ...lands, review, share, goFarmReview, deleteLand };
}
