import { useState } from "react";
import { Keyboard } from "react-native";
import { navigate, showActionSheet, toast, useLoad, useNav, useParams, useWhenLoaded, write } from "@/common";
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
  const stored = useLoad(() => fetchCrop(brandID), { enabled: !isNew, cover: true });
  const isReady = isNew || stored.data !== undefined;
  const [changes, setChanges] = useState<Partial<BrandRecord>>({});
  const crop = { ...stored.data, ...changes };
  const pictures = useUploads(picturesOf(crop));
  const priceUnits = useLoad(fetchPriceUnits, { onFirstUse: true });

  const change = (fields: Partial<BrandRecord>) => setChanges((before) => ({ ...before, ...fields }));

  const choosePriceUnit = useWhenLoaded(priceUnits, () => {
    Keyboard.dismiss();
    const items = (priceUnits.data ?? []).map((title) => ({ title }));
    showActionSheet(items, { title: "取消" }, (_, { title }) => change({ price_unit: title }));
  });

  const save = async () => {
    // Sent now, the form would wipe out the pictures and the description that it has never seen.
    if (!isReady) return stored.reload();
    const complaint = complaintAbout(crop, pictures.ended);
    if (complaint) return toast(complaint);

    const body = { ...crop, brand_name: crop.brand_name ?? "", brand_pictures: pictures.addresses.join(",") };
    const saved = await (isNew
      ? write(addCrop(farmID, body), { success: "添加成功" })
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
        onChangeText={(price) => change({ price })}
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
        <ImageUploader {...pictures.field} editable={isReady} />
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
