import { useEffect, useRef, useState } from "react";
import { confirmRemoval, navigate, useParams } from "@/common";
import { NavButton, Page } from "@/components";
import {
  FarmLandsMap,
  frameFarm,
  LandBriefCard,
  landActions,
  MapDock,
  type MapHandle,
  NewLandConfirm,
  openLandWarnings,
  RetryCard,
  undoButton,
  useFarmElements,
  useLandDrawing,
} from "@/components/map";
import type { LandParcelRecord } from "@/records";

/** The lands of a farm on the satellite map, where its owner draws, edits and deletes them. */
export function FarmLands() {
  const { farmID, owner } = useParams("FarmLands");
  const owns = owner === 1;
  const map = useRef<MapHandle>(null);
  const elements = useFarmElements(farmID);
  const { lands } = elements;
  const farm = { farm_name: elements.farm?.farm_name, id: elements.farm?.id ?? farmID };
  const drawing = useLandDrawing();
  // The outline stays when the card is closed, and the card when an edit has taken the outline away.
  const [markedID, setMarkedID] = useState<string>();
  const [viewedID, setViewedID] = useState<string>();
  const viewingLand = lands.find(({ land_parcel_id }) => land_parcel_id === viewedID);
  const actions = landActions(elements, drawing, () => setMarkedID(undefined));

  // biome-ignore lint/correctness/useExhaustiveDependencies: later changes to the farm and its lands leave the view alone
  useEffect(() => {
    if (elements.farm && map.current) void frameFarm(map.current, elements.farm, lands);
  }, [elements.farm === undefined]);

  const closeCard = () => setViewedID(undefined);

  const pick = ({ land_parcel_id }: LandParcelRecord) => {
    setMarkedID(land_parcel_id);
    setViewedID(land_parcel_id);
  };

  const startDrawing = () => {
    closeCard();
    drawing.start();
  };

  const onLandDelete = async (land: LandParcelRecord) => {
    if (await confirmRemoval(`是否删除地块 ${land.land_parcel_name} ？`, "删除"))
      await actions.deleteLand(land, { success: "删除成功" });
  };

  const goLandDetail = (landInfo: LandParcelRecord) =>
    navigate("LandDetail", { farm_id: farm.id, farm_name: farm.farm_name, landInfo, is_owner: Number(owns) });

  const card = () => {
    if (drawing.active) {
      const ready = drawing.outline !== undefined;
      return <NewLandConfirm ready={ready} onCancel={drawing.stop} onConfirm={() => actions.describeNewLand(farm)} />;
    }
    if (!viewingLand) return elements.failed && <RetryCard onRetry={elements.reload} />;
    const buttons = [
      { title: "删除", kind: "danger" as const, onPress: () => onLandDelete(viewingLand) },
      { title: "编辑", onPress: () => actions.editLand(farm, viewingLand) },
    ];
    return (
      <LandBriefCard
        land={viewingLand}
        buttons={owns && buttons}
        onPress={() => goLandDetail(viewingLand)}
        onClose={closeCard}
      />
    );
  };

  return (
    <Page title="农场地块" right={owns && !drawing.active && <NavButton label="新建地块" onPress={startDrawing} />}>
      <FarmLandsMap
        ref={map}
        lands={lands}
        selectedId={markedID}
        drawing={drawing}
        onPress={closeCard}
        onLandPress={pick}
        onWarningPress={openLandWarnings}
      />
      <MapDock leftButtons={drawing.active && [undoButton(drawing)]}>{card()}</MapDock>
    </Page>
  );
}
