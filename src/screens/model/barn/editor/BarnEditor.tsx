import { useRef } from "react";
import { confirm, emit, formOfAnswer, request, useNav, useParams, useRecordForm, write, writeOrAsk } from "@/common";
import {
  AnimatedInput,
  BindMethodModal,
  type BindMethodModalHandle,
  Block,
  Button,
  LoadState,
  MissingFarm,
  Page,
} from "@/components";
import { useAppSelector } from "@/store";
import { askForDevices } from "../devices/askForDevices";
import { fetchBarn } from "../requests";
import { BarnLayerDeviceBlock } from "./BarnLayerDeviceBlock";
import { type BarnForm, formOfBarn, newBarnForm, withDevices, withoutDevice } from "./barnForm";

const SAVED = { message: "保存成功" };

const titleFor = (id?: string) => (id ? "修改烤房信息" : "创建烤房");

/** Creates a barn on the current farm, or changes one. */
export function BarnEditor() {
  const { id } = useParams("BarnEditor");
  const farmID = useAppSelector((state) => state.defaultFarm.id);
  if (id || farmID) return <Editor id={id} farmID={farmID} />;
  return (
    <Page title={titleFor(id)}>
      <MissingFarm />
    </Page>
  );
}

function Editor({ id, farmID }: { id?: string; farmID?: string }) {
  const { close } = useNav();
  const onError = async (reason: string) => {
    if (await confirm(`原因：${reason}; 是否重新请求？`, "请求失败")) void load.reload();
    else close();
  };
  const fetchNewest = id ? () => formOfAnswer(fetchBarn(id), (barn) => formOfBarn(barn, id)) : undefined;
  const { form, load, change, settle } = useRecordForm(newBarnForm(farmID ?? ""), fetchNewest, onError);
  const bindSheet = useRef<BindMethodModalHandle>(null);
  const setLayers = ({ layer_list }: BarnForm) => change({ layer_list });

  const onLayerAddDevice = (position: number) =>
    bindSheet.current?.show((method) =>
      askForDevices(method, form.farm_id, (devices) => setLayers(withDevices(form, position, devices))),
    );

  const save = async () => {
    const body = await settle(({ room_name }) => (room_name ? undefined : "请设置烤房名称"));
    if (!body) return;
    const send = () => request("createBarn", { body });
    if (!(await (id ? write(send(), SAVED) : writeOrAsk(send, SAVED)))) return;
    emit("refresh_barn_list");
    emit("refresh_barn_monitor");
    close();
  };

  // No form until the detail has come: there would be nothing in it to change.
  if (id && !load.data)
    return (
      <Page title={titleFor(id)}>
        <LoadState load={load} empty="没有找到该烤房" />
      </Page>
    );
  return (
    <Page scroll title={titleFor(id)} footer={<Button title="确定" onPress={save} />}>
      <Block title="烤房名称" required>
        <AnimatedInput
          label="烤房名称"
          placeholder="请输入烤房名称"
          value={form.room_name}
          onChangeText={(room_name) => change({ room_name })}
        />
      </Block>
      <Block title="烤房简介">
        <AnimatedInput
          label="烤房简介"
          placeholder="请备注简介"
          value={form.room_desc}
          onChangeText={(room_desc) => change({ room_desc })}
        />
      </Block>
      <Block title="设备绑定/解绑" bare>
        {form.layer_list.map((layer, position) => (
          <BarnLayerDeviceBlock
            key={layer.order_value ?? position}
            name={layer.layer_name ?? ""}
            devices={layer.device_list}
            onAdd={() => onLayerAddDevice(position)}
            onDelete={(device) => setLayers(withoutDevice(form, position, device))}
          />
        ))}
      </Block>
      <BindMethodModal ref={bindSheet} />
    </Page>
  );
}
