import { useState } from "react";
import { StyleSheet } from "react-native";
import { rem, Utils, useParams } from "@/common";
import { KeptPane, Page, SegmentedControl } from "@/components";
import { HistoryRecordList } from "./HistoryRecordList";
import { HistoryVideoList } from "./HistoryVideoList";

const [RECORDS, FILMS] = [0, 1];

export function History() {
  const { deviceInfo } = useParams("History");
  const [segment, setSegment] = useState(RECORDS);
  const [filmsOpened, setFilmsOpened] = useState(false);
  const hasFilms = deviceInfo && Utils.isDeviceHasCamera(deviceInfo.device_type);
  const segments = hasFilms ? ["历史数据", "全天时景"] : ["历史数据"];

  const choose = (index: number) => {
    setSegment(index);
    if (index === FILMS) setFilmsOpened(true);
  };
  const pane = (index: number) => ({
    shown: segment === index,
    style: [StyleSheet.absoluteFill, segment !== index && styles.hidden],
  });

  return (
    <Page title={<SegmentedControl values={segments} index={segment} onChange={choose} style={styles.segments} />}>
      <KeptPane {...pane(RECORDS)}>
        <HistoryRecordList target={deviceInfo} />
      </KeptPane>
      {deviceInfo && filmsOpened && (
        <KeptPane {...pane(FILMS)}>
          <HistoryVideoList target={deviceInfo} />
        </KeptPane>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  segments: { width: rem(200) },
  hidden: { opacity: 0, pointerEvents: "none" },
});
