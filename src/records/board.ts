/** A board of charts on the home tab. */
export interface BoardRecord {
  id: string;
  name: string;
  remark?: string | null;
  /** 1 when it is the user's own. */
  owner?: number;
  /** A JSON text of a list of `BoardChartRecord`. */
  chart_config?: string | null;
}

export interface BoardChartRecord {
  type: number;
  /** Empty but for the two kinds of device chart. */
  config: { device_id?: string; device_type?: number; device_name?: string; period?: number };
  /** Unique within its board. */
  seq: number;
}

/** A chart that has no place on a board yet. */
export type NewChartRecord = Pick<BoardChartRecord, "type" | "config">;
