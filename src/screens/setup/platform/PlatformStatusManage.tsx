import {
  fetchDeviceProperty,
  formOfAnswer,
  request,
  showActionSheet,
  showDatePicker,
  useNav,
  useParams,
  useRecordForm,
  write,
} from "@/common";
import { ActionRow, AnimatedInput, Block, NavButton, Page } from "@/components";
import { bodyOf, complaintAbout, dayOf, formOf, hasShipped, STATUS_NAMES, warrantyOf } from "./platformForm";

const STATUS_CHOICES = STATUS_NAMES.map((title) => ({ title }));

/** The administrators' form: whether a device is shipped, under test or faulty, and its warranty. */
export function PlatformStatusManage() {
  const { device_id, device_type, callback, ...stored } = useParams("PlatformStatusManage");
  const { close } = useNav();
  const fetchNewest = () => formOfAnswer(fetchDeviceProperty({ device_id, device_type }), formOf);
  const { form, change, settle } = useRecordForm(formOf(stored), fetchNewest);
  const statusName = STATUS_NAMES[form.status ?? -1];
  const day = dayOf(form);

  const setStatus = () => showActionSheet(STATUS_CHOICES, { title: "取消" }, (status) => change({ status }));

  const setQAStartDate = () =>
    showDatePicker({ type: "single", initDay: day }, ({ timestamp }) => change({ shipped: timestamp }));

  const onSave = async () => {
    const settled = await settle(complaintAbout);
    if (!settled) return;
    const body = bodyOf(settled);
    if (!(await write(request("setDevicePlatformStatus", { path: [device_id, device_type], body })))) return;
    callback(body);
    close();
  };

  return (
    <Page scroll title="平台状态管理" right={<NavButton label="保存" bold onPress={onSave} />}>
      <Block title="平台状态">
        <ActionRow
          label={`平台状态 ${statusName ?? "未设置"}`}
          placeholder="未设置"
          value={statusName}
          onPress={setStatus}
        />
      </Block>
      {hasShipped(form) && (
        <>
          <Block title="出货时间">
            <ActionRow
              label={`出货时间 ${day ?? "未设置"}`}
              placeholder="未设置"
              value={day}
              onPress={setQAStartDate}
            />
          </Block>
          <Block title="质保年限">
            <AnimatedInput
              label="质保年限"
              placeholder="请输入"
              inputMode="decimal"
              right="年"
              value={form.warranty}
              onChangeText={(text) => change({ warranty: warrantyOf(text) })}
            />
          </Block>
        </>
      )}
    </Page>
  );
}
