import {
  PHOTO_SOURCES,
  pickPhoto,
  rem,
  type SheetAction,
  showActionSheet,
  space,
  themed,
  type Utils,
  windowWidth,
} from "@/common";
import { DashLineBox, Photo, Picture, Press, Text } from "@/components";
import { PHOTO_PLACES, type PhotoSlots } from "./usePhotoSlots";

const SIDE = (windowWidth - rem(90)) / PHOTO_PLACES.length;

export function FeedbackImageUploader({ photos: { slots, put } }: { photos: PhotoSlots }) {
  const styles = useStyles();

  const offerActions = (index: number) => {
    const pick = async (open: typeof Utils.openPicker) => {
      const path = await pickPhoto(open);
      if (path) put(index, path);
    };
    const actions: (SheetAction & { run: () => unknown })[] = [
      ...PHOTO_SOURCES.map(({ title, open }) => ({ title, run: () => pick(open) })),
      ...(slots[index] ? [{ title: "删除", kind: "danger" as const, run: () => put(index) }] : []),
    ];
    showActionSheet(actions, { title: "取消" }, (_, { run }) => run());
  };

  if (slots.length === 0) {
    return (
      <DashLineBox style={styles.box}>
        <Press label="上传图片(最多上传5张)" onPress={() => offerActions(0)} style={styles.invitation}>
          <Picture name="ImageUpload" size={[40, 32]} tint="textSub" />
          <Text tone="textSub">上传图片(最多上传5张)</Text>
        </Press>
      </DashLineBox>
    );
  }
  return (
    <DashLineBox style={[styles.box, styles.row]}>
      {PHOTO_PLACES.map((index) => {
        const uri = slots[index]?.uri;
        return (
          <Press key={index} label={`${uri ? "" : "添加"}图片${index + 1}`} onPress={() => offerActions(index)}>
            {uri ? (
              <Photo uri={uri} resize={60} radius="s" style={styles.slot} />
            ) : (
              <Picture name="IconAdd" style={styles.slot} />
            )}
          </Press>
        );
      })}
    </DashLineBox>
  );
}

const useStyles = themed((color) => ({
  box: { height: rem(120), backgroundColor: color.card },
  invitation: { flex: 1, alignItems: "center", justifyContent: "center", gap: space.s },
  row: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", paddingHorizontal: space.m },
  slot: { width: SIDE, height: SIDE },
}));
