import { useState } from "react";
import { type NativeScrollEvent, StyleSheet, View } from "react-native";
import { rem, space } from "@/common";
import { Picture, RefreshScroll } from "@/components";
import { ButtonGroup } from "./ButtonGroup";
import { ControlList, useControlGroups } from "./ControlList";
import { LinkageList, useLinkages } from "./LinkageList";

const RULES = 0;
const GROUPS = 1;
const PINNED = [1];

const isNearEnd = ({ contentOffset, contentSize, layoutMeasurement: { height } }: NativeScrollEvent) =>
  contentSize.height - (contentOffset.y + height) <= height / 2;

/** The user's linkage rules or control groups, under a banner. Both lists keep their rows while the other shows. */
export function IntelligenceWindow() {
  const [index, setIndex] = useState(RULES);
  const [groupsSeen, setGroupsSeen] = useState(false);
  const rules = useLinkages();
  const groups = useControlGroups(groupsSeen);
  const shown = index === RULES ? rules : groups;

  const show = (chosen: number) => {
    setIndex(chosen);
    if (chosen === GROUPS) setGroupsSeen(true);
  };

  return (
    <RefreshScroll
      onRefresh={shown.refresh}
      stickyHeaderIndices={PINNED}
      scrollEventThrottle={16}
      // After a failure the footer offers the page again; every further scroll event would ask, and toast, anew.
      onScroll={({ nativeEvent }) => isNearEnd(nativeEvent) && !shown.error && shown.loadMore()}
    >
      <View style={styles.banner}>
        <Picture name="IntelligenceBanner" size={[200, 190]} />
      </View>
      <ButtonGroup index={index} onChange={show} />
      <View style={styles.list}>
        {index === RULES ? <LinkageList rules={rules} /> : <ControlList groups={groups} />}
      </View>
    </RefreshScroll>
  );
}

const styles = StyleSheet.create({
  banner: { height: rem(240), alignItems: "center", justifyContent: "center" },
  list: { gap: space.m, padding: space.l, paddingTop: space.xs },
});
