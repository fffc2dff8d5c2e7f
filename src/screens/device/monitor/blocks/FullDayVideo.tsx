import { FlatList, StyleSheet, View } from "react-native";
import {
  Collected,
  Constants,
  collectedAt,
  daysAfter,
  radius,
  rem,
  rowsOf,
  space,
  themed,
  toast,
  Utils,
  useLoad,
  wholeDays,
} from "@/common";
import { LoadState, Photo, Picture, Press, Section, Text } from "@/components";
import type { CollectDataRecord, DeviceCommonStateRecord, DeviceRef } from "@/records";
import { playFilm, posterOf, videoOf } from "../../films";

const TILE = 100;

/** The week before today; only yesterday for a visitor of a device that is shared for one day. */
function spanFor({ owner, open_range }: DeviceCommonStateRecord = {}) {
  const days = owner === 0 && open_range === Constants.SHARE_ONE_DAY ? 1 : 7;
  return wholeDays(daysAfter(Date.now(), -days), daysAfter(Date.now(), -1));
}

interface FullDayVideoProps {
  device: DeviceRef;
  /** Missing while it loads: the days that may be asked for depend on it. */
  commonState: DeviceCommonStateRecord | undefined;
}

/** The time-lapse films of the past days. */
export function FullDayVideo({ device, commonState }: FullDayVideoProps) {
  const styles = useStyles();
  const waiting = commonState === undefined;
  const page = useLoad(() => Collected.videos(device, spanFor(commonState), { page_no: 0, page_size: 31 }), {
    query: device.device_id,
    enabled: !waiting,
    live: false,
  });
  const films = rowsOf(page.data?.data_list);

  const play = (film: CollectDataRecord) => (videoOf(film) ? playFilm(film, device.device_type) : toast("视频不存在"));

  return (
    <Section title="全天时景">
      <LoadState load={{ ...page, loading: waiting || page.loading }} isEmpty={films.length === 0} size="line">
        <FlatList
          horizontal
          showsHorizontalScrollIndicator={false}
          data={films}
          renderItem={({ item }) => <Tile film={item} onPress={() => play(item)} />}
          style={styles.strip}
          contentContainerStyle={styles.tiles}
        />
      </LoadState>
    </Section>
  );
}

function Tile({ film, onPress }: { film: CollectDataRecord; onPress: () => void }) {
  const styles = useStyles();
  const time = collectedAt(film);
  const day = time ? Utils.formatDate(time).dateStr : "xx/xx";
  return (
    <Press label={`播放 ${day} 的全天时景`} activeOpacity={0.8} onPress={onPress} style={styles.tile}>
      <Photo uri={posterOf(film, 2 * TILE)} fallback="EmptyImage2" size={TILE} />
      <View style={styles.veil}>
        <Picture name="BtnPlay2" size={32} />
        <Text bold tone="onColor" style={styles.day}>
          {day}
        </Text>
      </View>
    </Press>
  );
}

const useStyles = themed((color) => ({
  strip: { marginHorizontal: -space.l },
  tiles: { paddingHorizontal: space.l, gap: space.s },
  tile: { borderRadius: radius.m, overflow: "hidden" },
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: color.photoShade,
  },
  day: { position: "absolute", left: rem(10), bottom: rem(6) },
}));
