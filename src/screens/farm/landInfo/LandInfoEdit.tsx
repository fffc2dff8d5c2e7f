import { Keyboard } from "react-native";
import { chooseOne, navigate, showActionSheet, toast, useNav, useParams, useWhenLoaded, write } from "@/common";
import { ActionRow, AnimatedInput, Block, Line, NavButton, Page, useDialog } from "@/components";
import { ColorBar, Swatch } from "./ColorBar";
import { areaIn, bodyOf, complaintAbout } from "./landForm";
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
  const { land, change, units, unitsLoad } = useLandForm(params);
  const colorBar = useDialog();

  const chooseUnit = useWhenLoaded(unitsLoad, () => {
    Keyboard.dismiss();
    if (units.length === 0) return toast("暂无单位信息");
    chooseOne(
      units,
      ({ name }) => name,
      null,
      (unit) => change(areaIn(land, unit)),
    );
  });

  const chooseOpenState = () =>
    showActionSheet(OPEN_STATES, { title: "取消" }, (_, { open_status }) => change({ open_status }));

  const editShape = () =>
    navigate("LandPolygonEdit", {
      color: land.color ?? undefined,
      coords: land.coordinates ?? undefined,
      callback: (coordinates) => change({ coordinates }),
    });

  const save = async () => {
    const complaint = complaintAbout(land);
    if (complaint) return toast(complaint);
    const body = bodyOf(land);
    const saved = await write(isNew ? addLand(body) : editLand(body), { success: "成功" });
    if (!saved) return;
    params.callback({ ...body, area: Number(body.area), land_parcel_id: (isNew && saved.data) || body.id });
    close();
  };

  return (
    <Page
      scroll
      title="编辑地块信息"
      left={<NavButton label="取消" tone="textSub" onPress={close} />}
      right={<NavButton label="保存" onPress={save} />}
    >
      <Block title="地块名称">
        <AnimatedInput
          label="地块名称"
          placeholder="请输入地块名称"
          value={land.land_parcel_name ?? ""}
          onChangeText={(land_parcel_name) => change({ land_parcel_name })}
        />
      </Block>
      <Block title="地块面积">
        <AnimatedInput
          label="地块面积"
          placeholder="请输入面积大小"
          inputMode="decimal"
          value={String(land.area ?? "")}
          onChangeText={(area) => change({ area })}
        />
        <Line inset={16} />
        <ActionRow
          label={`面积单位 ${land.area_unit_name ?? "请选择单位"}`}
          placeholder="请选择单位"
          value={land.area_unit_name}
          onPress={chooseUnit}
        />
      </Block>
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
    </Page>
  );
}
