/** Powered nodes that are switched from one page. */
export interface ControlGroup {
  id: string;
  group_name: string;
  owner_id: string;
  authorised: string[];
  device_ids: string[];
}
