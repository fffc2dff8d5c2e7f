import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { confirmRemoval, navigate, space, usePagedList, useParams, useTicks, write } from "@/common";
import { Button, Page, PagedList } from "@/components";
import type { LiveVideoRecord } from "@/records";
import { byAge } from "./byAge";
import { LiveVideoItem } from "./LiveVideoItem";
import { deleteRecordings, fetchRecordings } from "./requests";

/** The recordings of a device's lives, to play and to delete. */
export function LiveRecord() {
  const { device_id } = useParams("LiveRecord");
  const list = usePagedList<LiveVideoRecord>((page_no) => fetchRecordings(device_id, page_no), {
    keyOf: (recording) => recording.id,
  });
  const [managing, setManaging] = useState(false);
  const ticks = useTicks(list, { query: managing });

  const play = ({ live_id, video_path }: LiveVideoRecord) =>
    navigate("VideoPage", { data: { device_id, live_id, videoPath: video_path, danmuMode: true } });

  const onDelete = async () => {
    const ids = ticks.inTickOrder().map(({ id }) => id);
    if (!(await confirmRemoval("确定删除选中视频？", "删除"))) return;
    if (!(await write(deleteRecordings(device_id, ids), { message: "删除成功!" }))) return;
    list.remove(...ids);
    setManaging(false);
  };

  const buttons = (
    <View style={styles.buttons}>
      {managing && <Button kind="danger" title="删除" onPress={onDelete} style={styles.button} />}
      <Button
        title={managing ? "完成" : "管理"}
        kind={managing ? "main" : "quiet"}
        onPress={() => setManaging(!managing)}
        style={styles.button}
      />
    </View>
  );

  return (
    <Page title="直播录像" footer={buttons}>
      <PagedList
        list={list}
        sections={byAge}
        columns={2}
        cards
        pull={false}
        empty="暂无录像"
        renderItem={(recording) => (
          <LiveVideoItem
            recording={recording}
            ticked={managing ? ticks.has(recording) : undefined}
            onPress={() => (managing ? ticks.toggle(recording) : play(recording))}
          />
        )}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: "row", gap: space.m }, button: { flex: 1 } });
