import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { rowsOf, space, touch, useLoad } from "@/common";
import { LoadState, NavButton, Page, Picture, Press, ROW_LAYOUT, RowGroup, Text } from "@/components";
import type { SensorCatalogRecord } from "@/records";
import { KindIcon } from "../KindIcon";
import { fetchCatalog } from "../requests";

interface CatalogPageProps {
  classID: number;
  arrange?: (catalog: SensorCatalogRecord[]) => SensorCatalogRecord[];
  isSelectable?: (entry: SensorCatalogRecord) => boolean;
  onNext: (entry: SensorCatalogRecord) => void;
}

/** One class of the catalogue, of which the user chooses one entry. */
export function CatalogPage({ classID, arrange = (all) => all, isSelectable = () => true, onNext }: CatalogPageProps) {
  const load = useLoad(() => fetchCatalog(classID), { query: classID });
  const [selected, setSelected] = useState<SensorCatalogRecord>();
  const list = arrange(rowsOf(load.data).filter((entry) => entry.id));

  const next = <NavButton label="下一步" bold disabled={!selected} onPress={() => selected && onNext(selected)} />;
  return (
    <Page title="选择功能类型" right={next} scroll padded>
      <LoadState load={load} isEmpty={list.length === 0} empty="暂无功能类型">
        <View role="radiogroup" aria-label="功能类型">
          <RowGroup>
            {list.map((entry) => (
              <FeatureTypeRow
                key={entry.id}
                name={entry.sensor_name ?? ""}
                type={entry.sensor_type}
                active={entry === selected}
                selectable={isSelectable(entry)}
                onSelect={() => setSelected(entry)}
              />
            ))}
          </RowGroup>
        </View>
        {!list.every(isSelectable) && (
          <Text size="caption" tone="textSub" style={styles.note}>
            节点已没有空位添加灰色的功能
          </Text>
        )}
      </LoadState>
    </Page>
  );
}

interface FeatureTypeRowProps {
  name: string;
  type: number;
  active: boolean;
  selectable: boolean;
  onSelect: () => void;
}

function FeatureTypeRow({ name, type, active, selectable, onSelect }: FeatureTypeRowProps) {
  return (
    <Press role="radio" label={name} aria-checked={active} disabled={!selectable} onPress={onSelect} style={styles.row}>
      <KindIcon type={type} size={24} dimmed={!selectable} />
      <Text size="lead" tone={selectable ? "textMain" : "textTip"} numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {active && <Picture name="SingleElection" size={20} tint="textActive" />}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: { ...ROW_LAYOUT, height: touch(56) },
  name: { flex: 1 },
  note: { marginTop: space.m, marginHorizontal: space.xs },
});
