import { Constants, confirm, navigate, request, saveFarmSharing, write } from "@/common";
import { useDialog } from "@/components";
import type { LandDrawing } from "@/components/map";
import type { FarmAuditRecord, FarmRecord, LandParcelRecord } from "@/records";
import type { useFarmElements } from "./useFarmElements";
import type { FarmFocus } from "./useFarmFocus";

/** What the owner does with the farm and its lands. The map and the cards follow once the server has agreed. */
export function useFarmActions(elements: ReturnType<typeof useFarmElements>, focus: FarmFocus, drawing: LandDrawing) {
  const review = useDialog();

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

  // The drawing goes on below the form, so that leaving the form unsaved loses nothing.
  const describeNewLand = ({ id, farm_name }: FarmRecord) =>
    navigate("LandInfoEdit", {
      mode: "add",
      landInfo: { coordinates: drawing.outline, farm_name, farm_id: id },
      callback(land) {
        drawing.stop();
        elements.addLand(land);
      },
    });

  const editLand = ({ id, farm_name }: FarmRecord, land: LandParcelRecord) =>
    navigate("LandInfoEdit", {
      mode: "edit",
      landInfo: { farm_name, farm_id: id, ...land },
      callback(saved) {
        elements.updateLand(land.land_parcel_id, saved);
        focus.unmark();
      },
    });

  const deleteLand = async ({ land_parcel_id, land_parcel_name }: LandParcelRecord) => {
    if (!(await confirm(`是否删除地块“${land_parcel_name}”?`, "删除"))) return;
    const deleting = request("DELETE", "delLand", { query: { landParcelId: land_parcel_id } });
    if (await write(deleting, { message: "删除成功" })) elements.removeLand(land_parcel_id);
  };

  return { review, share, goFarmReview, describeNewLand, editLand, deleteLand };
}
