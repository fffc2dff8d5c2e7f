import { useState } from "react";
import { StyleSheet } from "react-native";
import { rem, Utils, useParams } from "@/common";
import { KeptPane, Page, SegmentedControl } from "@/components";
import { UnfinishedPane } from "../UnfinishedPane";
import { HistoryRecordList } from "./HistoryRecordList";

export function History() {
  const { deviceInfo } = useParams("History");
  const [segment, setSegment] = useState(0);
  const hasFilms = deviceInfo && Utils.isDeviceHasCamera(deviceInfo.device_type);
  const segments = hasFilms ? ["历史数据", "全天时景"] : ["历史数据"];

  return (
    <Page title={<SegmentedControl values={segments} index={segment} onChange={setSegment} style={styles.segments} />}>
      <KeptPane shown={segment === 0} style={[StyleSheet.absoluteFill, segment !== 0 && styles.hidden]}>
        <HistoryRecordList target={deviceInfo} />
      </KeptPane>
      {segment === 1 && <UnfinishedPane name="按月查看全天时景" />}
    </Page>
  );
}

const styles = StyleSheet.create({
  segments: { width: rem(200) },
  hidden: { opacity: 0, pointerEvents: "none" },
});
