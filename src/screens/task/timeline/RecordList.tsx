import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { type Load, space, useColors } from "@/common";
import { LoadState } from "@/components";
import { Drawing } from "@/components/chart";
import type { TaskLogRecord } from "@/records";
import { DOT, RecordItem } from "./RecordItem";

const THREAD = 2;

/** The timeline in every state. */
export function RecordList({ timeline, farmID }: { timeline: Load<TaskLogRecord[]>; farmID?: string }) {
  return (
    <LoadState load={timeline} size="card" icon="TaskEmpty" empty="暂无动态" style={styles.nothing}>
      {(records) => <Records records={records} farmID={farmID} />}
    </LoadState>
  );
}

/** The records, strung on a dashed line. A component of its own: a browser measures no box that was there before. */
function Records({ records, farmID }: { records: TaskLogRecord[]; farmID?: string }) {
  const [height, setHeight] = useState(0);
  return (
    <View style={styles.list} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      {height > DOT && <Thread length={height - DOT} />}
      {records.map((record, index) => (
        <RecordItem key={record.id ?? index} record={record} farmID={farmID} />
      ))}
    </View>
  );
}

function Thread({ length }: { length: number }) {
  const line = {
    d: `M${THREAD / 2} 0V${length}`,
    stroke: useColors().track,
    strokeWidth: THREAD,
    strokeDasharray: "8 4",
  };
  return (
    <View style={styles.thread}>
      <Drawing width={THREAD} height={length} shapes={[{ kind: "path", ...line }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  nothing: { paddingVertical: space.xxl },
  list: { marginHorizontal: space.l, marginBottom: space.l, gap: space.l },
  thread: { position: "absolute", top: DOT, left: (DOT - THREAD) / 2 },
});
