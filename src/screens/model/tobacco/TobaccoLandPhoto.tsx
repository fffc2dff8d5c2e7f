import { useState } from "react";
import { StyleSheet, View } from "react-native";
import {
  collectedAt,
  collectedPhoto,
  daySpan,
  navigate,
  radius,
  rem,
  showDatePicker,
  space,
  toast,
  Utils,
  useFilter,
  usePagedList,
  useParams,
} from "@/common";
import { FilterBarItem, Page, PagedList, Photo, Press, Text } from "@/components";
import type { CollectDataRecord } from "@/records";
import { HeaderBar } from "../HeaderBar";
import { type DayRange, fetchLandPhotos } from "./requests";

const PAGE_SIZE = 30;
const ALL_DAYS: DayRange = { start: "", end: "" };

/** The photos of one land, to hold the model against the crop as it looks. */
export function TobaccoLandPhoto() {
  const { landID } = useParams("TobaccoLandPhoto");
  const [picked, setPicked] = useState(ALL_DAYS);
  // A lone day narrows nothing: the list waits for the other.
  const filter = useFilter(ALL_DAYS);
  const { start, end } = filter.value;
  const span = start ? daySpan(start, end) : {};
  const photos = usePagedList((page_no) => fetchLandPhotos(landID, { page_no, page_size: PAGE_SIZE, ...span }), {
    query: [landID, filter],
    live: false,
    keyOf: collectedPhoto,
  });

  const pick = (which: keyof DayRange) =>
    showDatePicker({ type: "single", initDay: picked[which] }, ({ dateString }) => {
      const range = { ...picked, [which]: dateString };
      const isWhole = range.start !== "" && range.end !== "";
      if (isWhole && range.start > range.end) return toast("开始时间不能大于结束时间");
      setPicked(range);
      if (isWhole) filter.choose(range);
    });

  return (
    <Page title="视觉校验">
      <HeaderBar>
        <FilterBarItem title={picked.start || "开始时间"} onPress={() => pick("start")} />
        <FilterBarItem title={picked.end || "结束时间"} onPress={() => pick("end")} />
      </HeaderBar>
      <PagedList list={photos} cards empty="暂无照片" renderItem={renderPhoto} />
    </Page>
  );
}

function renderPhoto(record: CollectDataRecord) {
  const img = collectedPhoto(record);
  const time = Utils.parseTime(collectedAt(record), "{y}-{m}-{d} {h}:{i}");
  return (
    <Press label={`照片 ${time ?? ""}`} activeOpacity={0.8} onPress={() => navigate("ImageViewerModal", { img })}>
      <Photo uri={Utils.resizeAliyunPicture(img, true, 700)} radius="m" style={styles.photo} />
      {time && (
        <View style={styles.time}>
          <Text size="caption" bold tone="onColor">
            {time}
          </Text>
        </View>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  photo: { height: rem(120) },
  time: {
    position: "absolute",
    top: 0,
    right: 0,
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderTopRightRadius: radius.m,
    borderBottomLeftRadius: radius.m,
    backgroundColor: "rgba(0, 0, 0, 0.6)",
  },
});
