import { Keyboard } from "react-native";
import {
  navigate,
  showActionSheet,
  useLoad,
  useNav,
  useParams,
  useRecordForm,
  useWhenLoaded,
  write,
  writeOrAsk,
} from "@/common";
import { ActionRow, Block } from "@/components";
import { ImageUploader, useUploads } from "@/components/media";
import type { BrandRecord } from "@/records";
import { FormPage, TextBlock } from "../formParts";
import { classOf, complaintAbout, picturesOf } from "./crop";
import { addCrop, alterCrop, fetchCrop, fetchPriceUnits } from "./requests";

/** Makes a crop product, or changes one. */
export function AddCrop() {
  const { mode, farmID, brandID, callback } = useParams("AddCrop");
  const isNew = mode === "add";
  const { close } = useNav();
  const fetchNewest = isNew ? undefined : () => fetchCrop(brandID);
  const { form: crop, load: stored, change, settle } = useRecordForm<Partial<BrandRecord>>({}, fetchNewest);
  const isReady = isNew || stored.data !== undefined;
  const pictures = useUploads(picturesOf(crop));
  const priceUnits = useLoad(fetchPriceUnits, { onFirstUse: true });

  // A price means nothing without its unit: the two are never mixed from two phones.
  const changePrice = (fields: Partial<BrandRecord>) =>
    change({ price: crop.price, price_unit: crop.price_unit, ...fields });

  const choosePriceUnit = useWhenLoaded(priceUnits, () => {
    Keyboard.dismiss();
    const items = (priceUnits.data ?? []).map((title) => ({ title }));
    showActionSheet(items, { title: "取消" }, (_, { title }) => changePrice({ price_unit: title }));
  });

  const save = async () => {
    // Sent now, the form would wipe out the pictures and the description that it has never seen.
    if (!isReady) return stored.reload();
    const settled = await settle((newest) => complaintAbout(newest, pictures.ended));
    if (!settled) return;

    const brand_pictures = pictures.over(picturesOf(settled)).join(",");
    const body = { ...settled, brand_name: settled.brand_name ?? "", brand_pictures };
    const saved = await (isNew
      ? writeOrAsk(() => addCrop(farmID, body), { success: "添加成功" })
      : write(alterCrop(farmID, brandID, body), { success: "修改成功" }));
    if (!saved) return;
    callback?.({ ...body, id: (isNew ? saved.data : brandID) ?? "" });
    close();
  };

  return (
    <FormPage title={isNew ? "添加作物" : "作物详情"} action="保存" onSubmit={save} load={stored}>
      <TextBlock title="作物名称" value={crop.brand_name} onChangeText={(brand_name) => change({ brand_name })} />
      <Block title="作物类型">
        <ActionRow
          placeholder="请选择作物类型"
          value={classOf(crop)}
          onPress={() => navigate("CropTypeList", { callback: change })}
        />
      </Block>
      <TextBlock
        title="作物售价"
        inputMode="decimal"
        right="元"
        value={crop.price}
        onChangeText={(price) => changePrice({ price })}
      />
      <Block title="售价单位">
        <ActionRow
          label={`售价单位 ${crop.price_unit || "请选择"}`}
          placeholder="请选择"
          value={crop.price_unit}
          onPress={choosePriceUnit}
        />
      </Block>
      <Block title="作物图片">
        <ImageUploader {...pictures.field} />
      </Block>
      <TextBlock
        title="作物描述"
        multiline
        placeholder="请输入作物描述"
        value={crop.brand_desc}
        onChangeText={(brand_desc) => change({ brand_desc })}
      />
    </FormPage>
  );
}
