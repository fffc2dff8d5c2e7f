import { useEffect } from "react";
import { Keyboard } from "react-native";
import { confirm, navigate, openDevice, toast, toPoint, useParams } from "@/common";
import { ThemeBackgroundContainer } from "@/components";
import {
  frameFarm,
  LandBriefCard,
  MapDock,
  NewLandConfirm,
  openLandWarnings,
  RetryCard,
  undoButton,
  useFarmElements,
  useLandDrawing,
} from "@/components/map";
import type { FarmRecord, LngLat } from "@/records";
import { DeviceBriefCard } from "../cards/DeviceBriefCard";
import { useDeviceBrief } from "../cards/useDeviceBrief";
import { locateButton } from "../controls";
import { headerHeight, MapHeader } from "../MapHeader";
import { useCamera } from "../useCamera";
import { FarmMap } from "./FarmMap";
import { FarmBriefCard, NewFarmConfirm } from "./farmCards";
import { ReviewAlert } from "./ReviewAlert";
import { useFarmActions } from "./useFarmActions";
import { useFarmFocus } from "./useFarmFocus";
import { useNewFarm } from "./useNewFarm";

/** One farm on the satellite map; in create-farm mode the user first places and names it. */
export function DigitalFarm() {
  const { farmID, mode } = useParams("DigitalFarm");
  const creates = mode === "createFarm";
  const elements = useFarmElements(farmID);
  const { farm, lands, devices } = elements;
  const owner = creates || Boolean(farm?.is_owner);
  const isPlacing = creates && !farm;

  const camera = useCamera();
  const focus = useFarmFocus();
  const brief = useDeviceBrief(focus.shown?.kind === "device" ? focus.shown.device : undefined, focus.turn);
  const drawing = useLandDrawing();
  const actions = useFarmActions(elements, focus, drawing);
  const newFarm = useNewFarm((created) => {
    elements.setFarm(created);
    focus.pick({ kind: "farm" });
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: later changes to the farm and its lands leave the view alone
  useEffect(() => {
    if (farm && !creates && camera.map.current) void frameFarm(camera.map.current, farm, lands, headerHeight(owner));
  }, [farm === undefined]);

  const search = (text: string) => {
    Keyboard.dismiss();
    if (text.trim()) void camera.goToAddress(text.trim(), { onNotFound: toast });
  };

  const onMapLoaded = () => {
    if (isPlacing) void camera.start(confirm("点击地图标记新增农场的位置"));
  };

  const onMapPress = (position: LngLat) => {
    Keyboard.dismiss();
    if (!isPlacing) return focus.closeCard();
    camera.stay();
    newFarm.setPin(position);
  };

  const cardBeforeFarm = () => {
    const { place } = newFarm;
    if (!place) return elements.failed && <RetryCard onRetry={elements.reload} />;
    return <NewFarmConfirm address={place.address} onConfirm={() => newFarm.askName(place)} onClose={newFarm.close} />;
  };

  const cardOn = (farm: FarmRecord) => {
    const { shown } = focus;
    if (drawing.active) {
      const ready = drawing.outline !== undefined;
      return <NewLandConfirm ready={ready} onCancel={drawing.stop} onConfirm={() => actions.describeNewLand(farm)} />;
    }
    if (shown?.kind === "device") {
      const { device } = shown;
      return (
        <DeviceBriefCard
          type={device.device_type}
          brief={brief}
          onPress={() => openDevice(device)}
          onClose={focus.closeCard}
        />
      );
    }
    const land = shown?.kind === "land" && lands.find(({ land_parcel_id }) => land_parcel_id === shown.id);
    if (land) {
      const { id: farm_id, farm_name, is_owner } = farm;
      const buttons = [
        { title: "删除", kind: "danger" as const, onPress: () => actions.deleteLand(land) },
        { title: "编辑", onPress: () => actions.editLand(farm, land) },
      ];
      return (
        <LandBriefCard
          land={land}
          buttons={owner && buttons}
          onPress={() => navigate("LandDetail", { is_owner, farm_id, farm_name, landInfo: land })}
          onClose={focus.closeCard}
        />
      );
    }
    // A farm without a position has no marker by which its card could be opened.
    return (
      (shown?.kind === "farm" || !toPoint(farm.gpsx, farm.gpsy)) && (
        <FarmBriefCard
          farm={farm}
          onPress={() => navigate("FarmDetail", { farmID: farm.id })}
          onShare={() => actions.share(farm)}
          onCreateLand={drawing.start}
        />
      )
    );
  };

  return (
    <ThemeBackgroundContainer>
      <MapHeader
        title={creates ? "新建农场" : "数字农场"}
        search={owner ? { placeholder: "输入地址进行搜索", onSubmit: search } : undefined}
      />
      <FarmMap
        ref={camera.map}
        farm={farm}
        lands={lands}
        devices={devices}
        selected={focus.marked}
        pin={newFarm.pin}
        drawing={drawing}
        onReady={onMapLoaded}
        onUserMove={camera.stay}
        onPress={onMapPress}
        onFeaturePress={focus.pick}
        onWarningPress={openLandWarnings}
      />
      <MapDock buttons={[locateButton(camera.goToUser)]} leftButtons={drawing.active && [undoButton(drawing)]}>
        {farm ? cardOn(farm) : cardBeforeFarm()}
      </MapDock>
      {farm && (
        <ReviewAlert
          {...actions.review.frame}
          auditStatus={farm.audit_status}
          onSure={() => actions.goFarmReview(farm)}
        />
      )}
    </ThemeBackgroundContainer>
  );
}
