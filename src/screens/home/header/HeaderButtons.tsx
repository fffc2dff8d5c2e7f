import { Animated, StyleSheet, View } from "react-native";
import { navigate, rem, space, TOUCH, touch, Utils } from "@/common";
import { AnimatedBadge, Photo, Picture, Press, useGlide } from "@/components";
import { useAppSelector } from "@/store";

export const BUTTONS_HEIGHT = rem(54);

interface EntriesState {
  open: boolean;
  toggle: () => void;
}

/** The top row of the home tab. The two buttons at its left concern the farm: without `entries` they are not there. */
export function HeaderButtons({ entries }: { entries?: EntriesState }) {
  const headPicture = useAppSelector((state) => state.userInfo.head_picture);
  const hasNewMessage = useAppSelector((state) => state.common.hasNewMessage);

  return (
    <View style={styles.row}>
      {entries && (
        <>
          <EntriesToggle {...entries} />
          <Press label="看板管理" onPress={() => navigate("BoardManager")} style={styles.button}>
            <Picture name="FarmBoardBtn" size={22} tint="navIcon" />
          </Press>
        </>
      )}
      <Press label="我的" onPress={() => navigate("Mine")} style={styles.mine}>
        <Photo uri={Utils.resizeAliyunPicture(headPicture, true, 150)} size={32} radius="full" fallback="DefaultImg2" />
        <AnimatedBadge visible={hasNewMessage} animation="bounce" style={styles.badge} />
      </Press>
    </View>
  );
}

function EntriesToggle({ open, toggle }: EntriesState) {
  const progress = useGlide(open ? 1 : 0);
  const rotate = progress.interpolate({ inputRange: [0, 1], outputRange: ["45deg", "180deg"] });
  const scale = progress.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.5, 1] });
  return (
    <Press label="农场功能" aria-expanded={open} onPress={toggle} style={styles.button}>
      <Animated.View style={{ transform: [{ rotate }, { scale }] }}>
        <Picture name="FarmFuncBtn" size={22} tint="navIcon" />
      </Animated.View>
    </Press>
  );
}

// The guide tips point at the middles of these three buttons.
const centred = { height: TOUCH, alignItems: "center", justifyContent: "center" } as const;
const styles = StyleSheet.create({
  row: { height: BUTTONS_HEIGHT, flexDirection: "row", paddingTop: space.s, paddingHorizontal: space.s },
  button: { ...centred, width: TOUCH },
  mine: { ...centred, width: touch(46), marginLeft: "auto" },
  badge: { position: "absolute", top: rem(6), right: rem(6) },
});
