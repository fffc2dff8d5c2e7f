import { navigate, showActionSheet, useNav, useParams, write, writeOrAsk } from "@/common";
import { ActionRow, Block, useDialog } from "@/components";
import { AreaBlock, FormPage, TextBlock } from "../formParts";
import { ColorBar, Swatch } from "./ColorBar";
import { bodyOf, complaintAbout } from "./landForm";
import { addLand, editLand } from "./requests";
import { NEW_LAND_COLOR, useLandForm } from "./useLandForm";

const OPEN_STATES = [
  { title: "开放", open_status: 1 },
  { title: "不开放", open_status: 0 },
];

/** Describes a land that was just drawn, or changes one that exists. */
export function LandInfoEdit() {
  const params = useParams("LandInfoEdit");
  const isNew = params.mode === "add";
  const { close } = useNav();
  const { land, change, changeArea, chooseUnit, settle } = useLandForm(params);
  const colorBar = useDialog();

  const chooseOpenState = () =>
    showActionSheet(OPEN_STATES, { title: "取消" }, (_, { open_status }) => change({ open_status }));

  const editShape = () =>
    navigate("LandPolygonEdit", {
      color: land.color ?? undefined,
      coords: land.coordinates ?? undefined,
      callback: (coordinates) => change({ coordinates }),
    });

  const save = async () => {
    const settled = await settle(complaintAbout);
    if (!settled) return;
    const body = bodyOf(settled);
    const told = { success: "成功" };
    const saved = await (isNew ? writeOrAsk(() => addLand(body), told) : write(editLand(body), told));
    if (!saved) return;
    params.callback({ ...body, area: Number(body.area), land_parcel_id: (isNew && saved.data) || body.id });
    close();
  };

  return (
    <FormPage title="编辑地块信息" action="保存" onSubmit={save}>
      <TextBlock
        title="地块名称"
        placeholder="请输入地块名称"
        value={land.land_parcel_name}
        onChangeText={(land_parcel_name) => change({ land_parcel_name })}
      />
      <AreaBlock
        title="地块面积"
        placeholder="请输入面积大小"
        value={land.area}
        onChangeText={changeArea}
        unit={land.area_unit_name}
        onUnitPress={chooseUnit}
      />
      <Block title="地块颜色">
        <ActionRow
          label="选择地块颜色"
          placeholder="请选择地块颜色值"
          value={land.color && <Swatch color={land.color} />}
          onPress={colorBar.show}
        />
      </Block>
      <Block title="地块开放">
        <ActionRow
          placeholder="设置地块开放状态"
          value={OPEN_STATES.find((state) => state.open_status === land.open_status)?.title}
          onPress={chooseOpenState}
        />
      </Block>
      {!isNew && (
        <Block title="地块形状">
          <ActionRow title="编辑" label="编辑地块形状" onPress={editShape} />
        </Block>
      )}
      <ColorBar
        {...colorBar.frame}
        initColor={NEW_LAND_COLOR}
        onSelect={(color) => colorBar.answer(() => change({ color }))}
      />
    </FormPage>
  );
}
