import { useRef, useState } from "react";
import { confirm, emit, request, toast, useLoad, useNav, useParams, write } from "@/common";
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

const CREATE_TITLE = "创建烤房";
const CHANGE_TITLE = "修改烤房信息";

/** Creates a barn on the current farm, or changes one. */
export function BarnEditor() {
  const { id } = useParams("BarnEditor");
  const farmID = useAppSelector((state) => state.defaultFarm.id);
  if (id) return <ExistingBarn id={id} />;
  if (farmID) return <Editor title={CREATE_TITLE} initial={newBarnForm(farmID)} />;
  return (
    <Page title={CREATE_TITLE}>
      <MissingFarm />
    </Page>
  );
}

/** There is no form, and so nothing to save, until the detail has come: saving an empty one would unbind every device. */
function ExistingBarn({ id }: { id: string }) {
  const { close } = useNav();
  const detail = useLoad(() => fetchBarn(id), {
    async onError(reason) {
      if (await confirm(`原因：${reason}; 是否重新请求？`, "请求失败")) void detail.reload();
      else close();
    },
  });
  if (detail.data) return <Editor title={CHANGE_TITLE} initial={formOfBarn(detail.data, id)} />;
  return (
    <Page title={CHANGE_TITLE}>
      <LoadState load={detail} empty="没有找到该烤房" />
    </Page>
  );
}

function Editor({ title, initial }: { title: string; initial: BarnForm }) {
  const { close } = useNav();
  const [form, setForm] = useState(initial);
  const bindSheet = useRef<BindMethodModalHandle>(null);
  const change = (fields: Partial<BarnForm>) => setForm((held) => ({ ...held, ...fields }));

  const onLayerAddDevice = (position: number) =>
    bindSheet.current?.show((method) =>
      askForDevices(method, form.farm_id, (devices) => setForm((held) => withDevices(held, position, devices))),
    );

  const createBarn = async () => {
    if (!form.room_name) return toast("请设置烤房名称");
    if (!(await write(request("createBarn", { body: form }), { message: "保存成功" }))) return;
    emit("refresh_barn_list");
    emit("refresh_barn_monitor");
    close();
  };

  return (
    <Page scroll title={title} footer={<Button title="确定" onPress={createBarn} />}>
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
            onDelete={(device) => setForm((held) => withoutDevice(held, position, device))}
          />
        ))}
      </Block>
      <BindMethodModal ref={bindSheet} />
    </Page>
  );
}
