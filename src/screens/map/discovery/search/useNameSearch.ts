import { useRef, useState } from "react";
import { parseList, request, toast, withLoading } from "@/common";
import type { FarmRecord, FoundDeviceRecord, ResultRecord } from "@/records";

export type Found = FarmRecord | FoundDeviceRecord;

export const isDevice = (found: Found): found is FoundDeviceRecord => "device_id" in found && Boolean(found.device_id);

const isFound = (item: unknown): item is Found => typeof item === "object" && item !== null;

const foundIn = ({ code, data }: ResultRecord<unknown>) => (code === 200 ? parseList(data, isFound) : []);

/** The farms and then the devices of the last search that worked, at least by half; nothing before the first. */
export function useNameSearch(): [results: Found[] | undefined, search: (text: string) => Promise<void>] {
  const [results, setResults] = useState<Found[]>();
  const searches = useRef(0);

  const search = async (text: string) => {
    const name = text.trim();
    if (!name) return;
    const turn = ++searches.current;
    const answers = await withLoading(
      Promise.all([
        request("GET", "searchFarmByName", { query: { farm_name: name } }),
        request("GET", "searchDeviceByName", { query: { name } }),
      ]),
    );
    if (turn !== searches.current) return;
    if (answers.some(({ code }) => code === 200)) setResults(answers.flatMap(foundIn));
    else toast("搜索失败");
  };

  return [results, search];
}
