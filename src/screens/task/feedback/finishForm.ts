import { Constants, numberOf, rowsOf, Validations } from "@/common";
import type { TaskFinishBody, TaskRecord, TaskWorkerRecord, WorkerAppraisalRecord } from "@/records";

export type Appraisal = WorkerAppraisalRecord & TaskWorkerRecord;

/** The numbers are as typed. */
export interface FinishForm {
  workers: string;
  hours: string;
  wage: string;
  appraisals: Appraisal[];
  /** Undefined until it is edited. */
  remark?: string;
}

export function blankForm({ worker_list }: TaskRecord): FinishForm {
  const appraisals = rowsOf(worker_list).map((worker) => ({ ...worker, mark: 5, comment: "" }));
  return { workers: String(appraisals.length), hours: "", wage: "", appraisals };
}

const isEmptyOrAmount = (text: string) => text.trim() === "" || Validations.amount(text.trim());

/** The first thing that is wrong with the form, if anything is. */
export function complaintAbout({ workers, hours, wage }: FinishForm): string | undefined {
  if (!Validations.number(workers.trim()) || Number(workers) === 0) return "请输入正确工人数量";
  if (!isEmptyOrAmount(hours)) return "请输入正确的工作时长";
  if (!isEmptyOrAmount(wage)) return "请输入正确的时薪";
}

export const bodyOf = (form: FinishForm, image_url_list: string[]): TaskFinishBody => ({
  emp_appraise: form.appraisals.map(({ user_id, mark, comment }) => ({ user_id, mark, comment })),
  feedback_type: Constants.TASK_FEEDBACK_TYPE.FINISH,
  hour_num: numberOf(form.hours),
  image_url_list,
  item_finish_status: Constants.TASK_STATUS_FINISH,
  pre_hour_price: numberOf(form.wage),
  remark: form.remark,
  staff_num: Number(form.workers),
});
