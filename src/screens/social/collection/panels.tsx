import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { space } from "@/common";
import { Button, Line, Press, RegionColumns, Text } from "@/components";
import type { RegionRecord } from "@/records";
import { Chip } from "./Chip";
import { ANY, listsDevices, type PanelProps, RELATIONS, SORTS, STATUSES } from "./filter";

const DISTRICT = 2;

/** A province or a city opens the next column; a district or "全部" ends the choice. */
export function RegionPanel({ onApply }: PanelProps) {
  const [path, setPath] = useState<RegionRecord[]>([]);

  const choose = (chosen: RegionRecord[], depth: number) => {
    setPath(chosen);
    if (chosen.length > depth && depth < DISTRICT) return;
    const { region_id: id = "", region_name: title = "区域" } = chosen.at(-1) ?? {};
    onApply({ region: { id, title } });
  };

  return <RegionColumns path={path} onChange={choose} style={styles.fill} />;
}

export function SortPanel({ filter, onApply }: PanelProps) {
  return (
    <View role="radiogroup" aria-label="排序" style={[styles.fill, styles.inset]}>
      {SORTS.map(({ title }, checked) => {
        const chosen = checked === filter.sort.checked;
        return (
          <View key={title} style={styles.fill}>
            {checked > 0 && <Line />}
            <Press
              role="radio"
              label={title}
              aria-checked={chosen}
              onPress={() => onApply({ sort: { checked, title } })}
              style={styles.sort}
            >
              <Text tone={chosen ? "textActive" : "textMain"} bold={chosen}>
                {title}
              </Text>
            </Press>
          </View>
        );
      })}
    </View>
  );
}

const FOLLOWED_IN_ANY_STATUS = [1, ANY];

/** Works on a copy: only "确定" changes the filter. */
export function CategoryPanel({ filter, onApply }: PanelProps) {
  const [[relation = ANY, status = ANY], setChecked] = useState(filter.category.checkedList);
  const devices = listsDevices(filter);
  const relations = devices ? RELATIONS : RELATIONS.slice(0, 2);

  return (
    <View style={[styles.fill, styles.inset]}>
      <View style={styles.fill}>
        <ChipGroup title="关系" options={relations} chosen={relation} onChange={(next) => setChecked([next, status])} />
        {devices && (
          <ChipGroup
            title="状态"
            options={STATUSES}
            chosen={status}
            onChange={(next) => setChecked([relation, next])}
          />
        )}
      </View>
      <View style={styles.buttons}>
        <Button title="重置" kind="quiet" onPress={() => setChecked(FOLLOWED_IN_ANY_STATUS)} style={styles.fill} />
        <Button
          title="确定"
          onPress={() => onApply({ category: { checkedList: [relation, status], title: "筛选" } })}
          style={styles.fill}
        />
      </View>
    </View>
  );
}

interface ChipGroupProps {
  title: string;
  options: { title: string }[];
  chosen: number;
  onChange: (chosen: number) => void;
}

/** A second press on the chosen chip clears the group. */
const ChipGroup = ({ title, options, chosen, onChange }: ChipGroupProps) => (
  <View style={styles.group}>
    <Text bold>{title}</Text>
    <View role="radiogroup" aria-label={title} style={styles.chips}>
      {options.map((option, index) => (
        <Chip
          key={option.title}
          title={option.title}
          chosen={index === chosen}
          onPress={() => onChange(index === chosen ? ANY : index)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  inset: { paddingHorizontal: space.l },
  sort: { flex: 1, justifyContent: "center" },
  group: { paddingTop: space.m, gap: space.xs },
  chips: { flexDirection: "row", gap: space.l },
  buttons: { flexDirection: "row", gap: space.m, paddingBottom: space.l },
});
