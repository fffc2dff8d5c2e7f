import { useState } from "react";
import { Keyboard } from "react-native";
import {
  formOfRow,
  message,
  navigate,
  showActionSheet,
  useNav,
  useParams,
  useRecordForm,
  write,
  writeOrAsk,
} from "@/common";
import { ActionRow, AnimatedInput, Block, Button, IosPopView, Line, Page } from "@/components";
import { colorOf } from "../buttons";
import { addButton, fetchButtons, noteRefusal, updateButton } from "../requests";
import { AutoControl } from "./AutoControl";
import {
  bodyOf,
  CONTROL_TYPES,
  complaintAbout,
  type Draft,
  formOf,
  type PinField,
  patched,
  withControlType,
  withPin,
} from "./buttonForm";
import { ColorSetting } from "./ColorSetting";

/** Describes a new button of a controller, or changes one that exists. */
export function ControllerButtonConfig() {
  const { deviceInfo, usedIOList, config: edited, callback } = useParams("ControllerButtonConfig");
  const { close } = useNav();
  const fetchNewest = edited && (() => formOfRow(fetchButtons(deviceInfo.device_id), edited.id, formOf));
  const { form, change: setForm, settle } = useRecordForm(formOf(edited), fetchNewest);
  const [blur, setBlur] = useState(false);
  const { config, controlType } = form;
  const change = (patch: Draft) => setForm({ config: patched(form, patch).config });

  const chooseControlType = () =>
    showActionSheet(
      CONTROL_TYPES.map((title) => ({ title })),
      { title: "取消" },
      (_, { title }) => setForm(withControlType(form, title)),
    );

  const choosePin = (field: PinField) => {
    Keyboard.dismiss();
    setBlur(true);
    navigate("ControllerIOConfig", {
      initIO: config[field],
      usedIOList: usedIOList.filter((pin) => pin !== edited?.open_pin && pin !== edited?.close_pin),
      callback(pin) {
        setForm({ config: withPin(form, field, pin).config });
        setBlur(false);
      },
    });
  };

  const onConfirm = async () => {
    const settled = await settle(complaintAbout, message);
    if (!settled) return;
    const body = bodyOf(settled);
    const saved = await (edited
      ? write(updateButton(deviceInfo.device_id, body), noteRefusal)
      : writeOrAsk(() => addButton(deviceInfo.device_id, body), noteRefusal));
    if (!saved) return;
    callback?.(body);
    close();
  };

  const pinRow = (field: PinField, placeholder: string, mark?: string) => (
    <ActionRow
      label={(config[field] ?? "") === "" ? placeholder : `I/O口 ${config[field]} ${mark ?? ""}`.trim()}
      placeholder={placeholder}
      value={config[field]}
      valueTip={mark}
      onPress={() => choosePin(field)}
    />
  );

  return (
    <IosPopView.Container blur={blur}>
      <Page scroll title="控制配置" footer={<Button title="确定" onPress={onConfirm} />}>
        <Block title="控制名称">
          <AnimatedInput
            label="控制名称"
            placeholder="请输入控制名称"
            value={config.alias_name ?? ""}
            onChangeText={(alias_name) => change({ alias_name })}
          />
        </Block>
        <Block title="控制类型">
          <ActionRow
            label={`控制类型 ${controlType ?? "请选择控制类型"}`}
            placeholder="请选择控制类型"
            value={controlType}
            onPress={chooseControlType}
          />
        </Block>
        {controlType && (
          <Block title="选择I/O">
            {controlType === "双按键" ? (
              <>
                {pinRow("open_pin", "请选择打开的I/O", "开")}
                <Line inset={16} />
                {pinRow("close_pin", "请选择关闭的I/O", "关")}
              </>
            ) : (
              pinRow("open_pin", "请选择I/O口序号")
            )}
          </Block>
        )}
        <AutoControl config={config} onChange={change} />
        <ColorSetting value={colorOf(config)} onChange={(color) => change({ color })} />
      </Page>
    </IosPopView.Container>
  );
}
