import { WeatherIcons } from "@/assets";
import { parseList } from "@/common/loading/parseList";
import { useColors } from "@/common/theme";
import { isEmpty } from "@/common/utils/values";
import type { FarmRecord } from "@/records";
import { Picture } from "../base/Picture";
import { SwipeRow } from "../list/SwipeRow";
import { Banner } from "./Banner";

interface FarmCardProps {
  info: FarmRecord;
  onPress?: () => unknown;
}

/** A farm on its first photo, with its temperature; without a photo, the weather's picture shows. */
export function FarmCard({ info, onPress }: FarmCardProps) {
  const color = useColors();
  const [photo] = parseList(info.image_url);
  const [temperature, , condition] = Array.isArray(info.weather) ? info.weather : [];
  const weather = photo ? undefined : WeatherIcons[condition ?? ""];

  return (
    <Banner
      title={info.farm_name}
      details={[info.address]}
      figure={isEmpty(temperature) ? undefined : `${temperature}℃`}
      ground={color.themeColor}
      photo={photo}
      right={weather && <Picture source={weather} size={40} tint="onColor" />}
      onPress={onPress}
    />
  );
}

/** A `FarmCard` that slides open to a delete button. */
export function FarmCard2({ onDelete, ...card }: FarmCardProps & { onDelete: () => unknown }) {
  return (
    <SwipeRow card label={card.info.farm_name} onDelete={onDelete}>
      <FarmCard {...card} />
    </SwipeRow>
  );
}
