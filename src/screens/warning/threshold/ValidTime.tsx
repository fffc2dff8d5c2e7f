import { Fragment, useState } from "react";
import { View } from "react-native";
import { chooseOne, radius, rem, space, themed, toast, touch } from "@/common";
import { Block, BlockLink, IconButton, Line, Picture, Press, Text } from "@/components";
import type { MonthRangeRecord } from "@/records";
import { replacedAt, withoutAt } from "../rule";

const MOST_RANGES = 3;
const MONTHS = Array.from({ length: 12 }, (_, index) => index + 1);
const ALL_YEAR = { start_month: 1, end_month: 12 };

type Ranges = MonthRangeRecord[];

/** The ranges of months in which a threshold holds. */
export function ValidTime({ start, onChange }: { start: Ranges; onChange: (ranges: Ranges) => void }) {
  const styles = useStyles();
  const [ranges, setRanges] = useState(start);

  const change = (changed: Ranges) => {
    setRanges(changed);
    onChange(changed);
  };
  const set = (index: number, range: MonthRangeRecord, complaint: string) =>
    range.start_month > range.end_month ? toast(complaint) : change(replacedAt(ranges, index, range));

  const add = ranges.length < MOST_RANGES && (
    <BlockLink title="增加" icon="BtnAddSquare" onPress={() => change([...ranges, ALL_YEAR])} />
  );

  return (
    <Block title="有效时间范围(默认永久)" subTitle={add}>
      {ranges.length === 0 && (
        <View style={styles.row}>
          <Text size="lead">永久</Text>
        </View>
      )}
      {ranges.map((range, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: ranges may be equal, and their rows have no state
        <Fragment key={index}>
          {index > 0 && <Line inset={16} />}
          <View style={styles.row}>
            <Month
              name="开始月份"
              month={range.start_month}
              onChoose={(start_month) => set(index, { ...range, start_month }, "开始月份不能大于结束月份")}
            />
            <Text tone="textSub">~</Text>
            <Month
              name="结束月份"
              month={range.end_month}
              onChoose={(end_month) => set(index, { ...range, end_month }, "结束月份不能小于开始月份")}
            />
            <IconButton
              icon="IconDelete"
              label={`删除${range.start_month}月至${range.end_month}月`}
              size={20}
              tint="textSub"
              once
              onPress={() => change(withoutAt(ranges, index))}
              style={styles.remove}
            />
          </View>
        </Fragment>
      ))}
    </Block>
  );
}

function Month({ name, month, onChoose }: { name: string; month: number; onChoose: (month: number) => void }) {
  const styles = useStyles();
  const choose = () => chooseOne(MONTHS, (one) => `${one}月`, month, onChoose);
  return (
    <>
      <Press label={`${name} ${month}`} onPress={choose} style={styles.month}>
        <View style={styles.pill}>
          <Text size="lead" bold>
            {month}
          </Text>
          <Picture name="Down" size={12} tint="textSub" />
        </View>
      </Press>
      <Text>月份</Text>
    </>
  );
}

const useStyles = themed((color) => ({
  row: { height: touch(52), flexDirection: "row", alignItems: "center", gap: space.s, paddingLeft: space.l },
  month: { justifyContent: "center" },
  pill: {
    minWidth: rem(56),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: space.s,
    paddingVertical: space.xs,
    borderRadius: radius.s,
    backgroundColor: color.fill,
  },
  remove: { marginLeft: "auto", marginRight: space.xs },
}));
