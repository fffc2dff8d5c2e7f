import { confirmRemoval, navigate, request, useAppEvent, usePagedList, write } from "@/common";
import { NavButton, Page, PagedList, SwipeRow } from "@/components";
import type { GrowthAnalysisRecord } from "@/records";
import { LinkCard } from "../LinkCard";

const fetchReports = () => request("getGrowthAnalysisList");

/** The user's own growth reports, whichever farm is current. */
export function GrowthAnalysisList() {
  const reports = usePagedList<GrowthAnalysisRecord>(fetchReports, { keyOf: (report) => report.id });
  useAppEvent("onNewGrowthAnalysisSaved", reports.reload);

  const remove = async ({ id, name }: GrowthAnalysisRecord) => {
    if (!(await confirmRemoval(`是否删除${name}?`, "删除提示"))) return;
    if (await write(request("delGrowAnalysis", { path: [id] }), { message: "删除成功" })) reports.remove(id);
  };

  return (
    <Page title="生长分析列表" right={<NavButton label="新增" bold onPress={() => navigate("GrowthAnalysisConfig")} />}>
      <PagedList
        list={reports}
        cards
        empty="尚未创建分析报告，请点击右上角进行添加"
        endText={null}
        renderItem={(report) => (
          <SwipeRow card icon="GarbageDelete" label={report.name ?? ""} onDelete={() => remove(report)}>
            <LinkCard
              title={report.name}
              detail={`种植时间: ${report.start_time ?? ""} 至 ${report.end_time || "现在"}`}
              onPress={() => navigate("GrowthAnalysis", { data: report })}
            />
          </SwipeRow>
        )}
      />
    </Page>
  );
}
