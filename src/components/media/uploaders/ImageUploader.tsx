import { useEffect, useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { radius, space } from "@/common/layout";
import { type openPicker, PHOTO_SOURCES, pickPhoto } from "@/common/media/picker";
import { navigate } from "@/common/navigation";
import { useObservable } from "@/common/observable";
import { type SheetAction, showActionSheet } from "@/common/overlays";
import { useLatest } from "@/common/useLatest";
import { resizeAliyunPicture } from "@/common/utils/addresses";
import { Picture } from "../../base/Picture";
import { Press } from "../../base/Press";
import { Photo } from "../../images/Photo";
import { type ImageSlotRecord, ImageSlots, isUploading } from "./ImageSlots";
import { UploadCover } from "./UploadCover";
import { useWhileShown } from "./useWhileShown";

interface ImageUploaderProps {
  /** The number of slots; a row has room for five. */
  max?: number;
  /** The pictures saved before. Other addresses start the slots afresh; a new list of the same ones does not. */
  initList?: readonly string[];
  /** Gets all slots, empty ones too: at first, and after every change. */
  onChange?: (slots: ImageSlotRecord[]) => void;
  editable?: boolean;
  compressImageQuality?: number;
  style?: StyleProp<ViewStyle>;
}

/** A row of slots, each of which uploads its picture as soon as it is picked. */
export function ImageUploader(props: ImageUploaderProps) {
  const { max = 5, initList = [], onChange, editable = true, compressImageQuality, style } = props;
  const slots = useWhileShown(() => new ImageSlots(max, initList));
  const list = useObservable(slots.list);
  const progress = useObservable(slots.progress);
  const report = useLatest(onChange);
  const saved = JSON.stringify(initList);

  useEffect(() => slots.reset(max, JSON.parse(saved)), [slots, max, saved]);
  useEffect(() => {
    report.current?.(list);
  }, [list, report]);

  const pick = async (index: number, open: typeof openPicker) => {
    const path = await pickPhoto(open, { compressImageQuality });
    if (path) slots.fill(index, path);
  };

  const offerActions = ({ uri, uploadFailed }: ImageSlotRecord, index: number) => {
    const actions: (SheetAction & { run: () => unknown })[] = [
      ...(uri && uploadFailed ? [{ title: "重新上传", run: () => slots.fill(index, uri) }] : []),
      ...(uri ? [{ title: "查看", run: () => navigate("ImageViewerModal", { img: uri }) }] : []),
      ...PHOTO_SOURCES.map(({ title, open }) => ({ title, run: () => pick(index, open) })),
      ...(uri ? [{ title: "删除", kind: "danger" as const, run: () => slots.empty(index) }] : []),
    ];
    showActionSheet(actions, { title: "取消" }, (_, { run }) => run());
  };

  return (
    <View style={[styles.row, style]}>
      {list.map((slot, index) => (
        <Press
          key={slot.key}
          label={labelOf(slot, index + 1)}
          disabled={!editable || isUploading(slot)}
          onPress={() => offerActions(slot, index)}
          style={[styles.place, !editable && !slot.uri && styles.locked]}
        >
          <Slot slot={slot} progress={progress[index]} />
        </Press>
      ))}
    </View>
  );
}

function labelOf(slot: ImageSlotRecord, number: number): string {
  if (!slot.uri) return `添加图片${number}`;
  return slot.uploaded ? `图片${number}` : `图片${number}，${slot.uploadFailed ? "上传失败" : "正在上传"}`;
}

function Slot({ slot, progress }: { slot: ImageSlotRecord; progress?: number }) {
  // The upload has deleted the file, which a phone may want to read again.
  const [gone, setGone] = useState<string>();
  const uri = slot.picked && slot.picked !== gone ? slot.picked : slot.uri;
  if (!slot.uri) return <Picture name="IconAdd" style={styles.square} />;
  return (
    <View style={styles.square}>
      <Photo
        uri={resizeAliyunPicture(uri, true, 200)}
        onFailure={() => setGone(slot.picked)}
        style={StyleSheet.absoluteFill}
      />
      <UploadCover running={isUploading(slot)} failed={slot.uploadFailed} progress={progress} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", paddingHorizontal: space.s, paddingVertical: space.l },
  place: { width: "20%", paddingHorizontal: space.xs },
  locked: { opacity: 0.3 },
  square: { width: "100%", aspectRatio: 1, borderRadius: radius.s, overflow: "hidden" },
});
