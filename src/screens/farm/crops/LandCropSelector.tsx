import { useState } from "react";
import { StyleSheet } from "react-native";
import { navigate, rowsOf, safePaddingBottom, space, useLoad, useNav, useParams } from "@/common";
import { Button, EmptyTip, LoadState, MutiSelectorList, NavButton, Page } from "@/components";
import type { BrandRecord } from "@/records";
import { CropItem, kindOf } from "./cards";
import { fetchCrops } from "./requests";

// The server writes one id now as a number, now as a text.
const idOf = ({ id }: BrandRecord) => String(id);

/** Chooses among a farm's products those that grow on one of its lands. Saving is the opener's. */
export function LandCropSelector() {
  const { farm_id, selectedList = [], callback } = useParams("LandCropSelector");
  const { close } = useNav();
  const load = useLoad(() => fetchCrops(farm_id));
  const crops = rowsOf(load.data);
  const [selected, setSelected] = useState(selectedList.map(String));
  const chosen = crops.filter((crop) => selected.includes(idOf(crop)));

  const addCrop = () => navigate("AddCrop", { mode: "add", farmID: farm_id, callback: () => void load.reload() });

  return (
    <Page
      title="选择地块作物"
      right={
        <NavButton label="完成" bold disabled={chosen.length === 0} onPress={() => close(() => callback(chosen))} />
      }
    >
      <LoadState
        load={load}
        isEmpty={crops.length === 0}
        empty={
          <EmptyTip subTip="农场还没有作物">
            <Button title="添加作物" kind="quiet" onPress={addCrop} />
          </EmptyTip>
        }
      >
        <MutiSelectorList
          data={crops}
          getID={idOf}
          getLabel={(crop) => `${crop.brand_name ?? ""} ${kindOf(crop)}`}
          maxSelectSize={1}
          selected={selected}
          onChange={setSelected}
          renderItem={(crop) => <CropItem crop={crop} />}
          contentContainerStyle={styles.cards}
        />
      </LoadState>
    </Page>
  );
}

const styles = StyleSheet.create({
  cards: { gap: space.m, padding: space.l, paddingBottom: space.l + safePaddingBottom },
});
