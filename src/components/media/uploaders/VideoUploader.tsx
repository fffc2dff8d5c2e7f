import { useEffect } from "react";
import { View } from "react-native";
import { toast } from "@/common/feedback";
import { radius, space, touch } from "@/common/layout";
import { openPicker } from "@/common/media/picker";
import { useObservable } from "@/common/observable";
import { type SheetAction, showActionSheet } from "@/common/overlays";
import { themed } from "@/common/theme";
import { useLatest } from "@/common/useLatest";
import { Picture } from "../../base/Picture";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import { Photo } from "../../images/Photo";
import { isStored } from "./ImageSlots";
import { UploadCover } from "./UploadCover";
import { useWhileShown } from "./useWhileShown";
import { VideoSlot } from "./VideoSlot";

const SNAPSHOT = "?x-oss-process=video/snapshot,w_200,t_1000,m_fast";

interface VideoUploaderProps {
  /** The video saved before. */
  initURL?: string | null;
  /** Gets nothing, a local path or the stored address: at first, and after every change. */
  onChange?: (uri: string | undefined) => void;
  editable?: boolean;
}

/** The field for one video, which is uploaded as soon as it is picked. */
export function VideoUploader({ initURL, onChange, editable = true }: VideoUploaderProps) {
  const styles = useStyles();
  const slot = useWhileShown(() => new VideoSlot());
  const { uri, progress, uploadFailed } = useObservable(slot.state);
  const running = progress !== undefined;
  const report = useLatest(onChange);

  useEffect(() => {
    if (initURL) slot.reset(initURL);
  }, [slot, initURL]);
  useEffect(() => {
    report.current?.(uri);
  }, [uri, report]);

  const pick = async () => {
    const picked = await openPicker({ mediaType: "video" });
    if (picked.code === 200) await slot.fill(picked.data);
    else if (picked.code !== 300) toast(picked.msg);
  };

  if (!uri) {
    return (
      <Press label="点击添加视频" disabled={!editable} onPress={pick} style={[styles.add, !editable && styles.locked]}>
        <Picture name="VideoUploadBtn" size={40} />
        <Text tone="textSub">点击添加视频</Text>
      </Press>
    );
  }

  const offerActions = () => {
    const actions: (SheetAction & { run: () => unknown })[] = [
      ...(uploadFailed ? [{ title: "重新上传", run: () => slot.send(uri) }] : []),
      { title: "替换", run: pick },
      { title: "删除", kind: "danger", run: () => slot.reset() },
    ];
    showActionSheet(actions, { title: "取消" }, (_, { run }) => run());
  };

  return (
    <View style={styles.row}>
      <Press
        label={running ? "视频，正在上传" : uploadFailed ? "视频，上传失败" : "视频"}
        disabled={!editable || running}
        onPress={offerActions}
        style={styles.poster}
      >
        {isStored(uri) ? (
          <Photo uri={uri + SNAPSHOT} fallback="VideoFile" style={styles.snapshot} />
        ) : (
          <Picture name="VideoFile" size={28} tint="textTip" />
        )}
        <UploadCover running={running} failed={uploadFailed} progress={progress} />
      </Press>
    </View>
  );
}

const square = { width: touch(58), height: touch(58) };

const useStyles = themed((color) => ({
  add: { padding: space.l, alignItems: "center", gap: space.s },
  locked: { opacity: 0.3 },
  row: { paddingHorizontal: space.m, paddingVertical: space.l },
  poster: {
    ...square,
    borderRadius: radius.s,
    overflow: "hidden",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: color.fill,
  },
  snapshot: square,
}));
