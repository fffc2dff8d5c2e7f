export interface TaskWorkerRecord {
  user_id: string;
  nick_name?: string | null;
}

/** A farm task; a message or a push gives only its two ids. */
export interface TaskRecord {
  id: string;
  farm_plan_id: string;
  name?: string;
  status?: number;
  /** Local times such as "2021-03-07 08:05". */
  start_time?: string;
  end_time?: string;
  /** The remark. */
  work_content?: string;
  worker_list?: TaskWorkerRecord[];
  /** 1 once the workers have been notified. */
  notification_flag?: number;
  /** The signed-in user is in charge of the task's plan. */
  is_plan_principal?: boolean;
}

/** One record of a task's timeline. */
export interface TaskLogRecord {
  id: string;
  action_type: number;
  operator?: string | null;
  operator_id?: string;
  head_picture?: string | null;
  /** In epoch seconds. */
  operator_time?: number;
  operator_desc?: string;
  /** A JSON text with the values of its `action_type`. */
  extra_parameter?: string;
}

/** What is added to a timeline: a text, or the address of a stored picture. */
export interface TaskMessageRecord {
  type: "text" | "image";
  detail: string;
}

export interface WorkerAppraisalRecord {
  user_id: string;
  /** 1 to 5 stars. */
  mark: number;
  comment: string;
}

export interface TaskFinishBody {
  emp_appraise: WorkerAppraisalRecord[];
  feedback_type: number;
  hour_num: number | null;
  image_url_list: string[];
  item_finish_status: number;
  /** The hourly wage in yuan. */
  pre_hour_price: number | null;
  /** Absent when it was never edited. */
  remark?: string;
  staff_num: number;
}

export interface TaskFeedbackRecord
  extends Partial<Pick<TaskFinishBody, "feedback_type" | "hour_num" | "pre_hour_price" | "remark" | "staff_num">> {
  creator?: string | null;
  image_list?: string[];
  emp_appraise_list?: (WorkerAppraisalRecord & TaskWorkerRecord)[];
}

/** A production plan. Its dates are texts, its money is in yuan. */
export interface ProductionRecord {
  id: string;
  production_name: string;
  production_batch_no?: string;
  brand_name?: string;
  planting_time?: string | null;
  harvest_time?: string | null;
  growth_days?: number | null;
  /** Below 0 when the harvest is overdue. */
  distance_harvest_days?: number | null;
  land_list?: { area: number; area_unit_name?: string }[];
  current_growth_node_name?: string | null;
  production_total_cost?: number;
  expected_earnings?: number;
  /** 1 harvested, 0 in progress; not every server tells. */
  is_collected?: number;
}

/** What one type of cost came to on one day. */
export interface ProductionCostPointRecord {
  date: string;
  total_price: number;
}

/** What one type of cost has come to in all. */
export interface ProductionCostShareRecord {
  type: number;
  total_price: number;
}

export interface ProductionOverviewRecord {
  production_count: number;
  production_un_collected_count: number;
  production_collected_count: number;
}

/** The signed-in user's tasks on one farm; a missing count is 0. */
export interface TaskOverviewRecord {
  backlog_count_as_principal?: number;
  finished_count_as_principal?: number;
  backlog_count_as_worker?: number;
  finished_count_as_worker?: number;
}
