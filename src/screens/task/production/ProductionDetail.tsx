import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { safePaddingBottom, space, useParams } from "@/common";
import { Page } from "@/components";
import { useOwnFarm } from "../useOwnFarm";
import { CostCircleChart, CostLineChart } from "./costCards";
import { FigureCards } from "./FigureCards";

/** One production plan: its figures, which come with it, and its costs by day and by type. */
export function ProductionDetail() {
  const params = useParams("ProductionDetail");
  const plan = params.productionInfo;
  const farmID = useOwnFarm(params.farmID);
  const [frozen, freezePage] = useState(false);
  return (
    <Page title={plan.production_name}>
      <ScrollView
        tabIndex={0}
        scrollEnabled={!frozen}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
      >
        <FigureCards plan={plan} />
        <CostLineChart farmID={farmID} plan={plan} freezePage={freezePage} />
        <CostCircleChart farmID={farmID} plan={plan} />
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ page: { paddingBottom: space.xxl + safePaddingBottom } });
