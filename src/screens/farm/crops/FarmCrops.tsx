import { StyleSheet } from "react-native";
import { confirmRemoval, navigate, space, usePagedList, useParams, write } from "@/common";
import { Button, Page, PagedList, SwipeRow } from "@/components";
import type { BrandRecord } from "@/records";
import { FarmCropCard } from "./cards";
import { deleteCrop, fetchCropPage } from "./requests";

/** The products that a farm offers. Only its owner changes them. */
export function FarmCrops() {
  const { farmID, owner } = useParams("FarmCrops");
  const owns = owner === 1;
  const crops = usePagedList((page_no) => fetchCropPage(farmID, page_no), { keyOf: ({ id }) => id, query: farmID });

  const toAddCrop = () => navigate("AddCrop", { mode: "add", farmID, callback: crops.putLast });

  const toAlterCrop = ({ id }: BrandRecord) =>
    navigate("AddCrop", { mode: "alter", farmID, brandID: id, callback: (saved) => crops.update(id, saved) });

  const onCropDel = async ({ id, brand_name }: BrandRecord) => {
    if (!(await confirmRemoval(`是否删除作物 ${brand_name} ?`, "删除"))) return;
    if (await write(deleteCrop(farmID, id), { message: "删除成功" })) crops.remove(id);
  };

  return (
    <Page
      title="农场作物"
      right={owns && <Button title="添加作物" kind="quiet" small onPress={toAddCrop} style={styles.add} />}
    >
      <PagedList
        list={crops}
        cards
        empty={owns ? "尚无作物，点击右上角进行添加" : "尚无作物"}
        renderItem={(crop) =>
          owns ? (
            <SwipeRow card icon="GarbageDelete" label={crop.brand_name ?? ""} onDelete={() => onCropDel(crop)}>
              <FarmCropCard crop={crop} onPress={() => toAlterCrop(crop)} />
            </SwipeRow>
          ) : (
            <FarmCropCard crop={crop} />
          )
        }
      />
    </Page>
  );
}

const styles = StyleSheet.create({ add: { marginRight: space.m } });
