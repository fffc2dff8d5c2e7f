/** One entry of the policy news. */
export interface PolicyNewsRecord {
  id: string | number;
  title?: string | null;
  /** The publisher. */
  come_from?: string | null;
  read_amount?: number | null;
  /** The time of publication, as a text to be shown as it comes. */
  collect_time?: string | null;
  href: string;
}

/** A province whose policies can be filtered and subscribed to. */
export interface PolicyRegionRecord {
  regionId: string;
  regionName: string;
  level?: string;
}
