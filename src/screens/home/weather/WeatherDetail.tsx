import { type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ImageAssets, type PictureSource } from "@/assets";
import { chooseOne, rem, safePaddingBottom, space } from "@/common";
import { FilterBar, FilterBarItem, Page, Picture, ROW_LAYOUT, RowGroup, Text } from "@/components";
import { WeatherFieldIcons } from "../cards/weather/WeatherFieldIcons";

const ICON_SIZE = 22;

export interface WeatherValue {
  name: string;
  value?: string | null;
  unit?: string;
  icon?: PictureSource;
}

type Field = keyof typeof WeatherFieldIcons;

/** A field of a forecast under its name, with the field's own picture. */
export function fieldOf(record: Partial<Record<Field, string>>, field: Field, name: string, unit = ""): WeatherValue {
  return { name, value: record[field], unit, icon: ImageAssets[WeatherFieldIcons[field]] };
}

/** What days and hours both tell, in the order in which both show it. */
export const windAndWater = (record: Partial<Record<Field, string>>) => [
  fieldOf(record, "wind_sc", "风力", "级"),
  fieldOf(record, "wind_spd", "风速", "km/h"),
  fieldOf(record, "wind_dir", "风向"),
  fieldOf(record, "wind_deg", "风向360°", "°"),
  fieldOf(record, "hum", "相对湿度", "%"),
  fieldOf(record, "pres", "大气压强", "hPa"),
  fieldOf(record, "pcpn", "降水量", "mm"),
  fieldOf(record, "pop", "降水概率", "%"),
];

interface WeatherDetailProps<Item> {
  title: string;
  forecast: readonly Item[];
  /** An item's whole date or time, as the wheel lists it. */
  momentOf(item: Item): string | null | undefined;
  firstMoment?: string;
  /** The short form of a moment for the filter bar. */
  shorten(moment: string): string;
  headOf?(item: Partial<Item>): ReactNode;
  valuesOf(item: Partial<Item>): WeatherValue[];
}

/** One item of a forecast in full; a wheel moves to the others. */
export function WeatherDetail<Item>(props: WeatherDetailProps<Item>) {
  const { title, forecast, momentOf, firstMoment = "", shorten, headOf, valuesOf } = props;
  const moments = forecast.map((item) => momentOf(item) ?? "");
  const [index, setIndex] = useState(Math.max(0, moments.indexOf(firstMoment)));
  const shown: Partial<Item> = forecast[index] ?? {};

  const chooseMoment = () => chooseOne(moments, String, moments[index], (_, chosen) => setIndex(chosen));

  return (
    <Page title={title}>
      <FilterBar>
        <FilterBarItem title={shorten(moments[index] ?? "")} onPress={chooseMoment} />
      </FilterBar>
      <ScrollView tabIndex={0} contentContainerStyle={styles.content}>
        <RowGroup>
          {headOf?.(shown)}
          {valuesOf(shown).map((value) => (
            <Description key={value.name} {...value} />
          ))}
        </RowGroup>
      </ScrollView>
    </Page>
  );
}

function Description({ name, value, unit = "", icon }: WeatherValue) {
  const text = `${value ?? ""}${unit}`;
  return (
    <View accessible role="group" aria-label={`${name} ${text}`} style={styles.row}>
      <Text tone="textSub" style={styles.name}>
        {name}
      </Text>
      <Text size="lead">{text}</Text>
      <View style={styles.icon}>
        {icon !== undefined && <Picture source={icon} size={ICON_SIZE} tint="textActive" />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  content: { padding: space.l, paddingTop: space.xs, paddingBottom: space.l + safePaddingBottom },
  row: { ...ROW_LAYOUT, minHeight: rem(48) },
  name: { flex: 1 },
  icon: { width: rem(ICON_SIZE) },
});
