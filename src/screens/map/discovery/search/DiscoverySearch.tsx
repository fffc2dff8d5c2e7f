import { Animated, FlatList, Keyboard, View } from "react-native";
import {
  navHeight,
  pixel,
  rem,
  safePaddingBottom,
  safePaddingTop,
  space,
  themed,
  useBack,
  useNav,
  useParams,
  windowWidth,
} from "@/common";
import {
  between,
  EmptyTip,
  IconBackButton,
  SearchBar,
  Text,
  ThemeBackgroundContainer,
  useOverlay,
  useReveal,
} from "@/components";
import type { FarmRecord, FoundDeviceRecord } from "@/records";
import { DeviceResultItem, FarmResultItem } from "./ResultItems";
import { isDevice, useNameSearch } from "./useNameSearch";

export function DiscoverySearch() {
  const { callback } = useParams("DiscoverySearch");
  const { close } = useNav();
  const styles = useStyles();
  const [results, search] = useNameSearch();

  const pickFarm = ({ id, gpsx, gpsy }: FarmRecord) =>
    close(() => id && callback("farm", { farm_id: id, gps_x: gpsx ?? 0, gps_y: gpsy ?? 0 }));

  const pickDevice = (device: FoundDeviceRecord) => {
    const { device_id, device_type, version, status } = device;
    const position = { gps_x: device.location_longitude ?? 0, gps_y: device.location_latitude ?? 0 };
    close(() => callback("device", { device_id, device_type, version, status, ...position }));
  };

  return (
    <ThemeBackgroundContainer>
      <SearchHeader onSubmit={search} />
      {results?.length === 0 ? (
        <EmptyTip icon="SearchNoResult" mainTip="无搜索结果" subTip="不要气馁，请重新搜索。" style={styles.empty} />
      ) : (
        <FlatList
          data={results}
          keyExtractor={(found, index) => `${isDevice(found) ? found.device_id : found.id}-${index}`}
          renderItem={({ item }) =>
            isDevice(item) ? (
              <DeviceResultItem device={item} onPress={() => pickDevice(item)} />
            ) : (
              <FarmResultItem farm={item} onPress={() => pickFarm(item)} />
            )
          }
          ListFooterComponent={
            results && (
              <Text size="caption" tone="textSub" center>
                - 我是底线 -
              </Text>
            )
          }
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.results}
        />
      )}
    </ThemeBackgroundContainer>
  );
}

/** The search bar slides in from the right, and out again before the screen closes. */
function SearchHeader({ onSubmit }: { onSubmit: (text: string) => unknown }) {
  const styles = useStyles();
  const { frame, leave } = useOverlay();
  const { progress } = useReveal(frame.visible, frame.onAnimationEnd);

  const goBack = () => {
    Keyboard.dismiss();
    leave();
  };
  useBack(goBack);

  return (
    <View style={styles.header}>
      <IconBackButton onPress={goBack} />
      <View style={styles.track}>
        <Animated.View style={{ transform: [{ translateX: between(progress, windowWidth, 0) }] }}>
          <SearchBar autoFocus placeholder="搜索农场或设备名称" onSubmit={onSubmit} />
        </Animated.View>
      </View>
    </View>
  );
}

const useStyles = themed((color) => ({
  header: {
    height: navHeight + rem(6),
    paddingTop: safePaddingTop,
    paddingLeft: space.xs,
    flexDirection: "row",
    alignItems: "center",
    borderBottomWidth: pixel,
    borderColor: color.hairline,
    backgroundColor: color.nav,
  },
  track: { flex: 1, paddingRight: space.l, overflow: "hidden" },
  results: { padding: space.l, paddingTop: space.xl, paddingBottom: space.xl + safePaddingBottom, gap: space.l },
  empty: { marginTop: rem(106) },
}));
