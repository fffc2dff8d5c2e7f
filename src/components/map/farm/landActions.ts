import { navigate } from "@/common/navigation";
import { request } from "@/common/request";
import type { AnswerOptions } from "@/common/request/answered";
import { write } from "@/common/request/write";
import type { FarmRecord, LandParcelRecord } from "@/records";
import type { LandDrawing } from "../useLandDrawing";
import type { useFarmElements } from "./useFarmElements";

type Farm = Pick<FarmRecord, "id"> & Partial<FarmRecord>;

/** What owners do with their lands on a map. The map follows once the server has agreed. */
export function landActions(elements: ReturnType<typeof useFarmElements>, drawing: LandDrawing, onEdited: () => void) {
  return {
    /** The drawing goes on below the form, so that leaving the form unsaved loses nothing. */
    describeNewLand: ({ id, farm_name }: Farm) =>
      navigate("LandInfoEdit", {
        mode: "add",
        landInfo: { coordinates: drawing.outline, farm_name, farm_id: id },
        callback(land) {
          drawing.stop();
          elements.addLand(land);
        },
      }),

    editLand: ({ id, farm_name }: Farm, land: LandParcelRecord) =>
      navigate("LandInfoEdit", {
        mode: "edit",
        landInfo: { farm_name, farm_id: id, ...land },
        callback(saved) {
          elements.updateLand(land.land_parcel_id, saved);
          onEdited();
        },
      }),

    async deleteLand({ land_parcel_id }: LandParcelRecord, told: AnswerOptions) {
      const deleting = request("delLand", { query: { landParcelId: land_parcel_id } });
      if (await write(deleting, told)) elements.removeLand(land_parcel_id);
    },
  };
}

const LATEST_WARNINGS = 1;

/** Where the badge on a land leads. */
export const openLandWarnings = ({ land_parcel_id }: LandParcelRecord) =>
  navigate("ForewarningPushList", { mode: LATEST_WARNINGS, land_id: land_parcel_id });

/** The map button that takes back the last corner of a new land. */
export const undoButton = ({ revoke }: LandDrawing) =>
  ({ icon: "MapRevokeBtn", label: "撤销", onPress: revoke }) as const;
