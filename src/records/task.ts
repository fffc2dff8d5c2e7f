/** A farm task; a message or a push gives only its two ids. */
export interface TaskRecord {
  id: string;
  farm_plan_id: string;
  /** Local times such as "2021-03-07 08:05". */
  start_time?: string;
  end_time?: string;
}

/** A production plan. */
export interface ProductionRecord {
  id: string;
  production_name: string;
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
