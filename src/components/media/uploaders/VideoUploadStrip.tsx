import { type Ref, useImperativeHandle } from "react";
import { ScrollView, View } from "react-native";
import { askToDelete } from "@/common/feedback";
import { pixel, radius, rem, space, touch } from "@/common/layout";
import { openPicker } from "@/common/media/picker";
import { useObservable } from "@/common/observable";
import { themed } from "@/common/theme";
import { Picture } from "../../base/Picture";
import { Press } from "../../base/Press";
import { Text } from "../../base/Text";
import { IconButton } from "../../buttons/IconButton";
import { Photo } from "../../images/Photo";
import { useWhileShown } from "./useWhileShown";
import { type QueuedVideo, type VideoEntryRecord, VideoQueue } from "./VideoQueue";

const FIRST_FRAME = "?x-oss-process=video/snapshot,w_100,t_1000,m_fast";

export interface VideoUploadStripHandle {
  /** All videos; those with `progress` 1 are uploaded. */
  getVideo(): VideoEntryRecord[];
}

interface VideoUploadStripProps {
  editable?: boolean;
  /** The videos attached before; read only once. */
  initData?: readonly VideoEntryRecord[];
  maxCount?: number;
  ref?: Ref<VideoUploadStripHandle>;
}

/** Attaches videos to a form, and uploads them one at a time. */
export function VideoUploadStrip({ editable = true, initData = [], maxCount = 1, ref }: VideoUploadStripProps) {
  const styles = useStyles();
  const queue = useWhileShown(() => new VideoQueue(initData));
  const videos = useObservable(queue.list);
  const uploading = useObservable(queue.uploading);

  useImperativeHandle(ref, () => ({ getVideo: () => queue.list.get().map(({ id: _, ...video }) => video) }));

  const add = async () => {
    const { data } = await openPicker({ mediaType: "video" });
    if (data) queue.add(data);
  };

  const askToRemove = (video: QueuedVideo) =>
    askToDelete("删除警告", `是否确定删除视频${video.fileName}?`, () => queue.remove(video));

  const action = (title: string, video: QueuedVideo, run: (video: QueuedVideo) => unknown) => (
    <Press label={title + video.fileName} disabled={!editable} onPress={() => run(video)} style={styles.action}>
      <Text size="caption" tone={editable ? "textActive" : "textTip"}>
        {title}
      </Text>
    </Press>
  );

  return (
    <View style={styles.strip}>
      <Text size="caption" tone="textSub" style={styles.tip}>
        添加视频
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cells}>
        {videos.map((video) => (
          <View key={video.id} style={styles.cell}>
            <VideoFace video={video} stalled={!uploading} />
            {!uploading && (
              <View style={styles.actions}>
                {!video.url && action("重试", video, () => queue.start(video))}
                {action("删除", video, askToRemove)}
              </View>
            )}
          </View>
        ))}
        {videos.length < maxCount && (
          <IconButton
            label="添加视频"
            icon="BtnAdd3"
            tint="textSub"
            disabled={!editable}
            onPress={add}
            style={styles.tile}
          />
        )}
      </ScrollView>
    </View>
  );
}

function VideoFace({ video: { url, fileName, progress }, stalled }: { video: VideoEntryRecord; stalled: boolean }) {
  const styles = useStyles();
  const percent = Math.round(progress * 100);
  return (
    <>
      <View style={styles.tile}>
        {url ? (
          <Photo uri={url + FIRST_FRAME} size={50} radius="s" />
        ) : (
          <Picture name="VideoFile" size={28} tint="textTip" />
        )}
        {progress === 1 && <Picture name="BtnSel2" label="已上传" size={16} style={styles.check} />}
      </View>
      <Text size="caption" tone="textSub" numberOfLines={1} ellipsizeMode="middle">
        {fileName}
      </Text>
      {progress < 1 && (
        <View role="progressbar" aria-label="上传进度" aria-valuenow={percent} style={styles.track}>
          <View style={[styles.done, stalled && styles.stalled, { width: `${percent}%` }]} />
        </View>
      )}
    </>
  );
}

const useStyles = themed((color) => ({
  strip: {
    flexDirection: "row",
    gap: space.l,
    paddingLeft: space.l,
    backgroundColor: color.card,
    borderTopWidth: pixel,
    borderBottomWidth: pixel,
    borderColor: color.hairline,
  },
  tip: { marginTop: space.xxl },
  cells: { alignItems: "flex-start", gap: space.l, paddingVertical: space.l, paddingRight: space.l },
  cell: { maxWidth: rem(110), alignItems: "center", gap: space.xs },
  tile: {
    width: touch(50),
    height: touch(50),
    borderRadius: radius.s,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: color.fill,
  },
  check: { position: "absolute", top: rem(-5), right: rem(-5) },
  track: { alignSelf: "stretch", height: 2, backgroundColor: color.hairline },
  done: { height: 2, backgroundColor: color.themeColor },
  stalled: { backgroundColor: color.danger },
  actions: { flexDirection: "row" },
  action: { alignItems: "center", justifyContent: "center" },
}));
