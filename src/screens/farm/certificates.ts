import { parseJson, parseList } from "@/common";
import type { FarmBaseRecord } from "@/records";

/** The addresses of a farm's certificates. Unlike its cover, they never come as one plain address. */
export const certificatesOf = ({ certificate }: Pick<FarmBaseRecord, "certificate">) =>
  parseList(typeof certificate === "string" ? parseJson(certificate) : certificate);
