import { Keyboard } from "react-native";
import { alert, Constants, navigate, toPoint, useParams } from "@/common";
import { ThemeBackgroundContainer } from "@/components";
import { MAP_BUTTON_GUARD, MapDock, useLandDrawing } from "@/components/map";
import type { DeviceRef, FarmRecord, LngLat } from "@/records";
import { MapHeader } from "../MapHeader";
import { NewFarmConfirm, NewLandConfirm, RetryBar } from "./bars";
import { DeviceBriefCard } from "./DeviceBriefCard";
import { FarmBriefCard } from "./FarmBriefCard";
import { FarmMap } from "./FarmMap";
import { LandBriefCard } from "./LandBriefCard";
import { ReviewAlert } from "./ReviewAlert";
import { useFarmActions } from "./useFarmActions";
import { useFarmCamera } from "./useFarmCamera";
import { useFarmElements } from "./useFarmElements";
import { useFarmFocus } from "./useFarmFocus";
import { useNewFarm } from "./useNewFarm";

const WARNINGS_OF_LAND = 1;

function openDevice({ device_id, device_type }: DeviceRef) {
  if (device_type === Constants.CONTROLLER) navigate("ControllerDetail", { deviceID: device_id });
  else navigate("DeviceMonitor", { device: { device_id, device_type } });
}

/** One farm on the satellite map; in create-farm mode the user first places and names it. */
export function DigitalFarm() {
  const { farmID, mode } = useParams("DigitalFarm");
  const creates = mode === "createFarm";
  const elements = useFarmElements(farmID);
  const { farm, lands, devices } = elements;
  const owner = creates || Boolean(farm?.is_owner);
  const isPlacing = creates && !farm;

  const camera = useFarmCamera(creates ? undefined : farm, lands);
  const focus = useFarmFocus();
  const drawing = useLandDrawing();
  const actions = useFarmActions(elements, focus, drawing);
  const newFarm = useNewFarm((created) => {
    elements.setFarm(created);
    focus.pick({ kind: "farm" });
  });

  const onMapLoaded = () => {
    if (!isPlacing) return;
    alert("提示", "点击地图标记新增农场的位置");
    void camera.locate();
  };

  const onMapPress = (position: LngLat) => {
    Keyboard.dismiss();
    if (!isPlacing) return focus.closeCard();
    camera.stay();
    newFarm.setPin(position);
  };

  const cardBeforeFarm = () => {
    const { place } = newFarm;
    if (!place) return elements.failed && <RetryBar onRetry={elements.reload} />;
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
          device={device}
          turn={focus.turn}
          onPress={() => openDevice(device)}
          onClose={focus.closeCard}
        />
      );
    }
    const land = shown?.kind === "land" && lands.find(({ land_parcel_id }) => land_parcel_id === shown.id);
    if (land) {
      const { id: farm_id, farm_name, is_owner } = farm;
      return (
        <LandBriefCard
          land={land}
          owner={owner}
          onPress={() => navigate("LandDetail", { is_owner, farm_id, farm_name, landInfo: land })}
          onEdit={() => actions.editLand(farm, land)}
          onDelete={() => actions.deleteLand(land)}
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
        search={owner ? { placeholder: "输入地址进行搜索", onSubmit: camera.search } : undefined}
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
        onPress={onMapPress}
        onFeaturePress={focus.pick}
        onWarningPress={(land) =>
          navigate("ForewarningPushList", { mode: WARNINGS_OF_LAND, land_id: land.land_parcel_id })
        }
      />
      <MapDock
        buttons={[{ icon: "MapLocBtn2", label: "定位", guard: MAP_BUTTON_GUARD, onPress: camera.locate }]}
        leftButtons={drawing.active && [{ icon: "MapRevokeBtn", label: "撤销", onPress: drawing.revoke }]}
      >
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
