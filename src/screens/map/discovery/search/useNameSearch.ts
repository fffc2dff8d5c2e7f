import { useRef, useState } from "react";
import { request, rowsOf, toast, withLoading } from "@/common";
import type { FarmRecord, FoundDeviceRecord, ResultRecord } from "@/records";

type Found = FarmRecord | FoundDeviceRecord;

export const isDevice = (found: Found): found is FoundDeviceRecord => Boolean((found as FoundDeviceRecord).device_id);

const foundIn = ({ code, data }: ResultRecord<Found[]>) => (code === 200 ? rowsOf(data) : []);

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
        request("searchFarmByName", { query: { farm_name: name } }),
        request("searchDeviceByName", { query: { name } }),
      ]),
    );
    if (turn !== searches.current) return;
    const found = answers.flatMap(foundIn);
    // Nothing among the devices does not mean that there is no such farm.
    if (found.length > 0 || answers.every(({ code }) => code === 200)) setResults(found);
    else toast("搜索失败");
  };

  return [results, search];
}
