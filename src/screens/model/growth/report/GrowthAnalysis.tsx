import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { formOfRow, navigate, request, safePaddingBottom, space, useNav, useOnceInDoubt, useParams } from "@/common";
import { NavButton, Page } from "@/components";
import type { GrowthAnalysisRecord } from "@/records";
import { formOf } from "../config/growthForm";
import { GrowthFilterBar } from "./GrowthFilterBar";
import { PeriodList } from "./PeriodList";
import { useGrowthData } from "./useGrowthData";

const contentOf = (report: GrowthAnalysisRecord) => JSON.stringify(formOf(report));

/** One report: the days of one device's data type, over the whole period and stage by stage. */
export function GrowthAnalysis() {
  const { data: report } = useParams("GrowthAnalysis");
  const { setParams } = useNav<"GrowthAnalysis">();
  useOnceInDoubt(
    () => formOfRow(request("getGrowthAnalysisList"), report.id, (newest) => newest),
    // A changed report starts again from its first device.
    (data) => contentOf(data) !== contentOf(report) && setParams({ data }),
  );
  const growth = useGrowthData(report);
  const [frozen, freezePage] = useState(false);

  const onAlter = () => navigate("GrowthAnalysisConfig", { initConfig: report });

  return (
    <Page title={report.name} right={<NavButton label="修改" bold onPress={onAlter} />}>
      <GrowthFilterBar {...growth} />
      <ScrollView scrollEnabled={!frozen} showsVerticalScrollIndicator={false} contentContainerStyle={styles.cards}>
        <PeriodList
          load={growth.days}
          dataType={growth.dataType?.data_type}
          statType={growth.statType}
          stages={report.data_cycle_date_items}
          onScrollLock={freezePage}
        />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  cards: { gap: space.m, padding: space.l, paddingBottom: space.l + safePaddingBottom },
});
