import { StyleSheet } from "react-native";
import { navigate, safePaddingBottom, space, useLoad, useParams, write, writeOrAsk } from "@/common";
import { LoadState, Page, RefreshScroll, SwipeRow } from "@/components";
import type { BrandRecord } from "@/records";
import { CropItem } from "../crops/cards";
import { fetchLandCrops, saveLandCrops, unbindCrop } from "../crops/requests";
import { AddButton, type LandTabProps } from "./tab";

/** The crops that grow on a land. */
export function LandCropsTab({ landBrief: { land_parcel_id: landID }, owner, farmID }: LandTabProps) {
  const crops = useLoad(() => fetchLandCrops(landID), { query: landID });

  const bindCrops = async (chosen: BrandRecord[]) => {
    if (await writeOrAsk(() => saveLandCrops(landID, chosen))) crops.update(() => chosen);
  };

  const unbind = async ({ id }: BrandRecord) => {
    if (await write(unbindCrop(landID, id), { success: "删除成功" }))
      crops.update((rows) => rows.filter((row) => row.id !== id));
  };

  const goLandCropSelector = () =>
    navigate("LandCropSelector", {
      farm_id: farmID,
      selectedList: crops.data?.map(({ id }) => id),
      callback: bindCrops,
    });

  return (
    <>
      {/* A choice replaces the land's crops, so it must start from those that are there. */}
      {crops.data && <AddButton title="添加作物" owner={owner} onPress={goLandCropSelector} />}
      <RefreshScroll onRefresh={crops.refresh} contentContainerStyle={styles.cards}>
        <LoadState load={crops} empty="此地块还没有作物">
          {crops.data?.map((crop) => (
            <SwipeRow
              key={crop.id}
              card
              icon="GarbageDelete"
              label={crop.brand_name ?? ""}
              onDelete={owner === 0 ? undefined : () => unbind(crop)}
            >
              <CropItem crop={crop} />
            </SwipeRow>
          ))}
        </LoadState>
      </RefreshScroll>
    </>
  );
}

/** The tab as a page of its own. */
export function LandCrop() {
  return (
    <Page title="地块作物">
      <LandCropsTab {...useParams("LandCrop")} />
    </Page>
  );
}

const styles = StyleSheet.create({
  cards: { gap: space.m, paddingHorizontal: space.l, paddingTop: space.m, paddingBottom: space.l + safePaddingBottom },
});
