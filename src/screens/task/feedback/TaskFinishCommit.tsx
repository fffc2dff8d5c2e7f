import { useState } from "react";
import { Keyboard, ScrollView, StyleSheet } from "react-native";
import {
  Constants,
  emitIfDone,
  request,
  rowsOf,
  sendOnce,
  space,
  toast,
  useInFlight,
  useParams,
  withLoading,
  write,
} from "@/common";
import { AnimatedInput, Block, IosPopView, Line, SheetHead, useOverlay, userName } from "@/components";
import { currentUserId, useAppSelector } from "@/store";
import { useOwnFarm } from "../useOwnFarm";
import { FeedbackImageUploader } from "./FeedbackImageUploader";
import { type Appraisal, blankForm, bodyOf, complaintAbout, type FinishForm } from "./finishForm";
import { AppraisalBlock, FeedbackRow } from "./rows";
import { usePhotoSlots } from "./usePhotoSlots";

/** Reports a task as done, with photos, the labour spent and a mark for each worker. */
export function TaskFinishCommit() {
  const params = useParams("TaskFinishCommit");
  const farmID = useOwnFarm(params.farmID);
  const reporter = useAppSelector((state) => userName(state.userInfo));
  const { frame, leave } = useOverlay();
  const [form, setForm] = useState(() => blankForm(params.taskInfo));
  const photos = usePhotoSlots();

  const change = (fields: Partial<FinishForm>) => setForm((held) => ({ ...held, ...fields }));

  const appraise = (index: number, fields: Partial<Appraisal>) =>
    change({ appraisals: form.appraisals.map((held, place) => (place === index ? { ...held, ...fields } : held)) });

  const [onConfirm] = useInFlight(async () => {
    Keyboard.dismiss();
    const complaint = complaintAbout(form);
    if (complaint) return toast(complaint);
    const addresses = await withLoading(photos.upload());
    if (!addresses) return toast("图片上传失败");
    const body = bodyOf(form, addresses);
    const { id } = params.taskInfo;
    // By this user: somebody else may have been first, with other hours.
    const isFinished = async () =>
      rowsOf((await request("getTaskLog", { path: [id] })).data).some(
        ({ action_type, operator_id }) =>
          action_type === Constants.TASK_ACTION_TYPE.FINISHED_FEEDBACK &&
          String(operator_id) === String(currentUserId()),
      );
    const finishing = sendOnce(`finish ${id}`, body, request("finishTask", { path: [farmID, id], body }), isFinished);
    if (!(await emitIfDone("taskChanged", write(finishing)))) return;
    params.callback?.();
    leave();
  });

  // The mask lies right above "完成": a finger that misses must not throw the form away.
  return (
    <IosPopView.PopView {...frame} label="完成反馈" onMaskPress={Keyboard.dismiss}>
      <SheetHead title="完成反馈" confirmText="完成" onCancel={leave} onConfirm={onConfirm} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        <Block title="反馈人">
          <FeedbackRow text={reporter} />
        </Block>
        <Block title="完成情况">
          <FeedbackRow text="已完成" />
        </Block>
        <Block title="图片" bare>
          <FeedbackImageUploader photos={photos} />
        </Block>
        <Block title="人工">
          <AnimatedInput
            label="工人数量"
            placeholder="请工人数量"
            right="人"
            inputMode="numeric"
            value={form.workers}
            onChangeText={(workers) => change({ workers })}
          />
          <Line inset={16} />
          <AnimatedInput
            label="工作时长"
            placeholder="请输入时长"
            right="小时"
            inputMode="decimal"
            value={form.hours}
            onChangeText={(hours) => change({ hours })}
          />
          <Line inset={16} />
          <AnimatedInput
            label="时薪"
            placeholder="请输入每小时薪酬"
            right="元/小时"
            inputMode="decimal"
            value={form.wage}
            onChangeText={(wage) => change({ wage })}
          />
        </Block>
        {form.appraisals.map((appraisal, index) => (
          <AppraisalBlock
            key={appraisal.user_id}
            title={index === 0 ? "人员评价" : undefined}
            appraisal={appraisal}
            onChange={(fields) => appraise(index, fields)}
          />
        ))}
        <Block title="备注">
          <AnimatedInput
            multiline
            label="备注"
            placeholder="请输入描述"
            value={form.remark ?? ""}
            onChangeText={(remark) => change({ remark })}
          />
        </Block>
      </ScrollView>
    </IosPopView.PopView>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: space.xl } });
