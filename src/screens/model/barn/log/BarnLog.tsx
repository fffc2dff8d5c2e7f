import { rowsOf, useDictionaries, useLoad, usePagedList, useParams } from "@/common";
import { PagedList } from "@/components";
import { BarnPage } from "../BarnPage";
import { fetchBarn, fetchRuns } from "../requests";
import { BarnLogItem } from "./BarnLogItem";

/** The finished runs of one barn. */
export function BarnLog() {
  const { barnInfo } = useParams("BarnLog");
  const id = barnInfo.id ?? barnInfo.room_id;
  const runs = usePagedList((page_no) => fetchRuns(id, page_no), { query: id, keyOf: (run) => run.id });
  // Opened before the monitor had the barn's detail, the log does not know the layers yet.
  const detail = useLoad(() => fetchBarn(id), { query: id, enabled: !barnInfo.layer_list });
  const layers = rowsOf(barnInfo.layer_list ?? detail.data?.layer_list);
  useDictionaries();

  return (
    <BarnPage title="烘烤记录">
      <PagedList
        list={runs}
        cards
        pull={false}
        empty="暂无烘烤记录"
        endText={null}
        renderItem={(run) => <BarnLogItem run={run} layers={layers} />}
      />
    </BarnPage>
  );
}
