import { useState } from "react";
import {
  emit,
  formOfRow,
  message,
  navigate,
  request,
  showActionSheet,
  showDatePicker,
  useNav,
  useParams,
  useRecordForm,
  write,
  writeOrAsk,
} from "@/common";
import { ActionRow, AnimatedInput, Block, IosPopView, Line, NavButton, Page } from "@/components";
import { complaintAbout, formOf, reportOf } from "./growthForm";
import { MonitorDeviceBlock } from "./MonitorDeviceBlock";
import { StageEditor } from "./StageEditor";

const UNTIL_TODAY = { title: "至今" };

/** Creates a growth report, or changes the one below it. */
export function GrowthAnalysisConfig() {
  const { initConfig } = useParams("GrowthAnalysisConfig");
  const { replace } = useNav();
  const fetchNewest = initConfig?.id
    ? () => formOfRow(request("getGrowthAnalysisList"), initConfig.id, formOf)
    : undefined;
  const { form, change, settle } = useRecordForm(formOf(initConfig), fetchNewest);
  const [pickingDevice, setPickingDevice] = useState(false);

  const chooseDay = (field: "begin" | "end") =>
    showDatePicker({ type: "single", initDay: form[field] }, (day) => change({ [field]: day.dateString }));

  const chooseEnd = () =>
    showActionSheet([UNTIL_TODAY, { title: "自定义" }], { title: "取消" }, (_, choice) =>
      choice === UNTIL_TODAY ? change({ end: "" }) : chooseDay("end"),
    );

  const onSave = async () => {
    const settled = await settle(complaintAbout, message);
    if (!settled) return;
    const body = reportOf(settled);
    const saved = await (body.id
      ? write(request("updateGrowAnalysis", { body }))
      : writeOrAsk(() => request("saveGrowthAnalysisConfig", { body })));
    if (!saved) return;
    if (body.id) navigate("GrowthAnalysis", { data: body });
    else replace("GrowthAnalysis", { data: { ...body, id: saved.data ?? "" } });
    emit("onNewGrowthAnalysisSaved");
  };

  return (
    <IosPopView.Container blur={pickingDevice}>
      <Page scroll title="生长分析设置" right={<NavButton label="保存" bold onPress={onSave} />}>
        <Block title="标题">
          <AnimatedInput
            label="标题"
            placeholder="请输入"
            value={form.title}
            onChangeText={(title) => change({ title })}
          />
        </Block>
        <Block title="生长周期">
          <ActionRow title="开始时间" placeholder="请选择" value={form.begin} onPress={() => chooseDay("begin")} />
          <Line inset={16} />
          <ActionRow title="结束时间" value={form.end || UNTIL_TODAY.title} onPress={chooseEnd} />
        </Block>
        <StageEditor stages={form.phase} onChange={(phase) => change({ phase })} />
        <MonitorDeviceBlock
          devices={form.devices}
          onChange={(devices) => change({ devices })}
          onPicking={setPickingDevice}
        />
      </Page>
    </IosPopView.Container>
  );
}
