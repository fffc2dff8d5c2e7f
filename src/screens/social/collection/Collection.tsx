import { Keyboard, View } from "react-native";
import { navigate, openDevice, radius, space, themed } from "@/common";
import {
  DeviceCard,
  FarmCard,
  FilterBar,
  FilterBarItem,
  Nav,
  OUT_OF_SIGHT,
  PagedList,
  SearchBar,
  ShadowBox,
  SwipeRow,
  ThemeBackgroundContainer,
  useDialog,
} from "@/components";
import type { CollectionFilter } from "@/store";
import { DropPanel } from "./DropPanel";
import { listsDevices } from "./filter";
import { CategoryPanel, RegionPanel, SortPanel } from "./panels";
import { TypePanel } from "./TypePanel";
import { type Item, isDevice, nameOf, useCollection } from "./useCollection";

type Entry = keyof CollectionFilter;

const ENTRIES: Entry[] = ["type", "region", "sort", "category"];
const PANELS = { type: TypePanel, region: RegionPanel, sort: SortPanel, category: CategoryPanel };

export function Collection() {
  const styles = useStyles();
  const { filter, list, onSearch, onKeywordChange, onFilterChange, onDelete } = useCollection();
  const panel = useDialog<Entry>();
  const openEntry = panel.frame.visible ? panel.subject : undefined;
  const Panel = panel.subject && PANELS[panel.subject];

  const toggle = (entry: Entry) => {
    Keyboard.dismiss();
    if (entry === openEntry) panel.leave();
    else panel.show(entry);
  };

  const renderItem = (item: Item) => (
    <SwipeRow card icon="GarbageDelete" label={nameOf(item)} onDelete={() => onDelete(item)}>
      {isDevice(item) ? (
        <DeviceCard info={item} onPress={() => openDevice(item)} />
      ) : (
        <FarmCard info={item} onPress={() => navigate("DigitalFarm", { farmID: item.id })} />
      )}
    </SwipeRow>
  );

  return (
    <ThemeBackgroundContainer>
      <ShadowBox style={styles.header}>
        <Nav title="我的收藏" look="plain" />
        <SearchBar
          placeholder="输入名称搜索"
          onChangeText={onKeywordChange}
          onSubmit={onSearch}
          style={styles.search}
        />
        <FilterBar>
          {ENTRIES.map((entry) => (
            <FilterBarItem
              key={entry}
              title={filter[entry].title}
              active={entry === openEntry}
              once
              onPress={() => toggle(entry)}
            />
          ))}
        </FilterBar>
      </ShadowBox>
      <View style={styles.fill}>
        <View {...(openEntry && OUT_OF_SIGHT)} style={styles.fill}>
          <PagedList
            list={list}
            cards
            empty={`没有找到相关${listsDevices(filter) ? "设备" : "农场"}`}
            renderItem={renderItem}
          />
        </View>
        <DropPanel visible={panel.frame.visible} onClose={panel.leave}>
          {Panel && (
            <Panel key={panel.turn} filter={filter} onApply={(change) => panel.answer(() => onFilterChange(change))} />
          )}
        </DropPanel>
      </View>
    </ThemeBackgroundContainer>
  );
}

const useStyles = themed((color) => ({
  header: {
    zIndex: 1,
    borderRadius: radius.l,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
    backgroundColor: color.nav,
  },
  search: { marginHorizontal: space.l },
  fill: { flex: 1 },
}));
