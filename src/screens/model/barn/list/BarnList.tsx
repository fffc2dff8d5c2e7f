import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { navigate, palettes, safePaddingBottom, space, usePressGuard } from "@/common";
import {
  Button,
  FixedTheme,
  PagedList,
  Picture,
  Press,
  SearchBar,
  Text,
  WheelTimePicker,
  type WheelTimePickerHandle,
} from "@/components";
import { BarnPage } from "../BarnPage";
import { MenuButton } from "../MenuButton";
import { ASK_START } from "../texts";
import { BarnItem } from "./BarnItem";
import type { SortType } from "./sortBarns";
import { useBarns } from "./useBarns";

const toCreateBarn = () => navigate("BarnEditor");

export function BarnList() {
  const { barns, sortType, onSearch, flipSortType, start, showDeleteAlert } = useBarns();
  const [manageMode, setManageMode] = useState(false);
  const timeSheet = useRef<WheelTimePickerHandle>(null);

  const toggleManageMode = () => setManageMode(!manageMode);
  // It also guards the first moment, in which the second tap on the tool's entry would land on a card.
  const [askForStart, resting] = usePressGuard(
    (then: (moment: Date) => void) => timeSheet.current?.show(ASK_START, then),
    500,
    { fromStart: true },
  );

  const menu = [
    { title: "管理烤房", onPress: toggleManageMode },
    { title: "新建烤房", onPress: toCreateBarn },
  ];

  return (
    <FixedTheme mode="light">
      <BarnPage title="绑定设备" right={<MenuButton icon="NavMenuBtn2" entries={menu} />}>
        <View style={styles.header}>
          <SearchBar placeholder="设备名称" onSubmit={onSearch} style={styles.fill} />
          <SortToggle sortType={sortType} onPress={flipSortType} />
        </View>
        <View style={styles.fill}>
          <PagedList
            list={barns}
            cards
            columns={2}
            empty="没有找到烤房"
            endText={null}
            renderItem={(barn) => (
              <BarnItem
                barn={barn}
                manageMode={manageMode}
                startResting={resting}
                onBeginBake={() => askForStart((moment) => start(barn, moment.getTime()))}
                onDelete={() => showDeleteAlert(barn)}
              />
            )}
          />
        </View>
        <Button
          title={manageMode ? "退出管理" : "新建"}
          kind="main"
          onPress={manageMode ? toggleManageMode : toCreateBarn}
          style={styles.bottom}
        />
        <WheelTimePicker ref={timeSheet} />
      </BarnPage>
    </FixedTheme>
  );
}

function SortToggle({ sortType, onPress }: { sortType: SortType; onPress: () => void }) {
  const tintOf = (own: SortType) => (own === sortType ? "#000000" : "#cccccc");
  return (
    <Press label={`烘烤时长 ${sortType === 0 ? "从短到长" : "从长到短"}`} onPress={onPress} style={styles.sort}>
      <Text>烘烤时长</Text>
      <View>
        <Picture name="Down" size={[12, 9]} contentFit="cover" tint={tintOf(0)} style={styles.turned} />
        <Picture name="Down" size={[12, 9]} contentFit="cover" tint={tintOf(1)} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  header: {
    flexDirection: "row",
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    backgroundColor: palettes.light.nav,
  },
  sort: { flexDirection: "row", alignItems: "center", gap: space.xs },
  turned: { transform: [{ rotate: "180deg" }] },
  bottom: { marginHorizontal: space.l, marginTop: space.s, marginBottom: space.l + safePaddingBottom },
});
