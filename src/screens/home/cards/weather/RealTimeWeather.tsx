import { ScrollView, StyleSheet } from "react-native";
import { ImageAssets, WeatherIcons } from "@/assets";
import { rem, space, Utils } from "@/common";
import type { WeatherNowRecord } from "@/records";
import { CardBody } from "../CardBody";
import type { CardProps } from "../card";
import { HomeCardFrame } from "../HomeCardFrame";
import { useCardLoad } from "../loading/useCardLoad";
import { WeatherFieldIcons } from "./WeatherFieldIcons";
import { WeatherTile } from "./WeatherTile";

const VALUES = [
  { field: "tmp", name: "空气温度", unit: "℃" },
  { field: "wind_sc", name: "风力", unit: "级" },
  { field: "wind_spd", name: "风速", unit: "km/h" },
  { field: "wind_dir", name: "风向" },
  { field: "wind_deg", name: "风向360°", unit: "°" },
  { field: "hum", name: "相对湿度", unit: "%" },
  { field: "pres", name: "大气压强", unit: "hPa" },
  { field: "pcpn", name: "降水量", unit: "mm" },
  { field: "cloud", name: "云量", unit: "%" },
  { field: "vis", name: "能见度", unit: "km" },
] as const;

/** The weather at the farm now, as a row of tiles. */
export function RealTimeWeather(card: CardProps) {
  const weather = useCardLoad(card, (get) => get("getLatestWeather", { path: [card.farmID] }));
  const now = Utils.isEmpty(weather.data?.now) ? undefined : weather.data?.now;

  return (
    <HomeCardFrame title="实时天气" withoutShadow contentContainerStyle={styles.body}>
      <CardBody load={weather} isEmpty={!now} coverHeight={153}>
        {now && <Tiles now={now} />}
      </CardBody>
    </HomeCardFrame>
  );
}

function Tiles({ now }: { now: WeatherNowRecord }) {
  const time = String(now.collect_time).split(" ")[1] ?? "";
  return (
    <ScrollView
      role="group"
      aria-label="各项天气"
      tabIndex={0}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.tiles}
    >
      <WeatherTile name="天气状况" value={now.cond_txt} time={time} icon={WeatherIcons[now.cond_code ?? ""]} />
      {VALUES.map(({ field, ...tile }) => (
        <WeatherTile
          key={field}
          {...tile}
          value={now[field]}
          time={time}
          icon={ImageAssets[WeatherFieldIcons[field]]}
        />
      ))}
    </ScrollView>
  );
}

// The row would clip the tiles' shadows: it has room for them, which the body takes back.
const SHADOW_ROOM = rem(12);

const styles = StyleSheet.create({
  body: { marginVertical: -SHADOW_ROOM },
  tiles: { gap: space.m, paddingHorizontal: space.l, paddingVertical: SHADOW_ROOM },
});
