import { StyleSheet } from "react-native";
import { deviceAddress, farmName, navigate, request, space, usePagedList } from "@/common";
import { NavButton, Page, PagedList, Text } from "@/components";
import type { TobaccoLandRecord } from "@/records";
import { useAppSelector } from "@/store";
import { LinkCard } from "../LinkCard";

const openModel = ({ id, life_cycle_id, transplanting_time }: TobaccoLandRecord) =>
  navigate("TobaccoModelAnalysis", { landID: id, life_cycle_id, transplanting_time });

/** The current farm's lands that have a planting model. */
export function TobaccoLandList() {
  const farm = useAppSelector((state) => state.defaultFarm);
  const lands = usePagedList<TobaccoLandRecord>(() => request("getLandBindedModel", { path: [farm.id] }), {
    query: farm.id,
    enabled: Boolean(farm.id),
    keyOf: (land) => `${land.id} ${land.life_cycle_id}`,
  });

  return (
    <Page title="已种植地块" right={<NavButton label="切换农场" bold onPress={() => navigate("FarmSwitchPage")} />}>
      <Text tone="textSub" numberOfLines={1} style={styles.farm}>
        {farm.id ? farmName(farm) : ""}
      </Text>
      <PagedList
        list={lands}
        cards
        empty="- 空 -"
        endText={null}
        renderItem={(land) => (
          <LinkCard
            title={land.land_parcel_name || "地块"}
            detail={deviceAddress(land)}
            onPress={() => openModel(land)}
          />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ farm: { marginHorizontal: space.l, marginTop: space.m } });
