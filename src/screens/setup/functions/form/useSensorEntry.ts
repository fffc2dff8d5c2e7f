import { useEffect } from "react";
import { toast, useLoad } from "@/common";
import { fetchSensorByVersion } from "../requests";

interface Wanted {
  version?: number;
  /** Counts the user's choices, so that choosing the same sensor again asks again. Without it, it is a stored one. */
  choice?: number;
}

/** The catalogue entry of a node's function. Only the answer for the latest `wanted` counts. */
export function useSensorEntry(wanted: Wanted | undefined) {
  const { data, loading } = useLoad(() => fetchSensorByVersion(wanted?.version), {
    query: [wanted?.version, wanted?.choice],
    enabled: wanted !== undefined,
  });
  const entry = data?.id ? data : undefined;

  const storedOneIsMissing = wanted !== undefined && !wanted.choice && !loading && !entry;
  useEffect(() => {
    if (storedOneIsMissing) toast("获取传感器信息失败，请稍后重试");
  }, [storedOneIsMissing]);

  return { entry, loading };
}
