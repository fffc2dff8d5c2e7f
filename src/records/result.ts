/** What every request and most services answer, instead of throwing: 200 is success. */
export interface ResultRecord<T = unknown> {
  code: number;
  msg?: string;
  data?: T;
}

/** One page of a list; pages count from 0. */
export interface PagedListRecord<Row> {
  data_list: Row[];
  total_page: number;
  current_index: number;
}
