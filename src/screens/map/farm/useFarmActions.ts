import { Constants, confirm, navigate, saveFarmSharing, write } from "@/common";
import { useDialog } from "@/components";
import { type LandDrawing, landActions, type useFarmElements } from "@/components/map";
import type { FarmAuditRecord, FarmRecord, LandParcelRecord } from "@/records";
import type { FarmFocus } from "./useFarmFocus";

/** What the owner does with the farm and its lands. The map and the cards follow once the server has agreed. */
export function useFarmActions(elements: ReturnType<typeof useFarmElements>, focus: FarmFocus, drawing: LandDrawing) {
  const review = useDialog();
  const lands = landActions(elements, drawing, focus.unmark);

  const share = async (farm: FarmRecord) => {
    if (farm.audit_status !== Constants.AUDIT_PASS) return review.show();
    const on = farm.share !== 1;
    if (await write(saveFarmSharing(farm.id, on))) elements.setFarm({ ...farm, share: Number(on) });
  };

  const goFarmReview = (farm: FarmRecord) => {
    const callback = (material: FarmAuditRecord) =>
      elements.setFarm({ ...farm, ...material, area: Number(material.area), audit_status: Constants.AUDIT_WAIT });
    review.leave(() => navigate("FarmReview", { farmID: farm.id, callback }));
  };

  const deleteLand = async (land: LandParcelRecord) => {
    if (await confirm(`是否删除地块“${land.land_parcel_name}”?`, "删除"))
      await lands.deleteLand(land, { message: "删除成功" });
  };

  return { ...lands, review, share, goFarmReview, deleteLand };
}
