import { WeatherIcons } from "@/assets";
import { farmName } from "@/common/farm/farmName";
import { parseList } from "@/common/loading/parseList";
import { useColors } from "@/common/theme";
import { isEmpty } from "@/common/utils/values";
import type { FarmRecord } from "@/records";
import { Picture } from "../base/Picture";
import { SwipeRow } from "../list/SwipeRow";
import { Banner, type BannerProps } from "./Banner";

interface FarmCardProps {
  info: FarmRecord;
  onPress?: () => unknown;
}

const photoOf = (farm: FarmRecord) => parseList(farm.image_url)[0];

function weatherOf({ weather }: FarmRecord) {
  const [temperature, , condition] = Array.isArray(weather) ? weather : [];
  return { temperature, picture: WeatherIcons[condition ?? ""] };
}

function FarmBanner({ info, ...banner }: FarmCardProps & Pick<BannerProps, "photoWidth" | "right">) {
  const { temperature } = weatherOf(info);
  return (
    <Banner
      title={farmName(info)}
      details={[info.address]}
      figure={isEmpty(temperature) ? undefined : `${temperature}℃`}
      ground={useColors().themeColor}
      photo={photoOf(info)}
      {...banner}
    />
  );
}

/** A farm on its first photo, with its temperature; without a photo, the weather's picture shows. */
export function FarmCard({ info, onPress }: FarmCardProps) {
  const weather = photoOf(info) ? undefined : weatherOf(info).picture;
  return (
    <FarmBanner
      info={info}
      right={weather && <Picture source={weather} size={40} tint="onColor" />}
      onPress={onPress}
    />
  );
}

/** A farm in a long list: on a lighter copy of its photo, and sliding open to a delete button. */
export function FarmCard2({ info, onPress, onDelete }: FarmCardProps & { onDelete?: () => unknown }) {
  return (
    <SwipeRow card label={farmName(info)} onDelete={onDelete}>
      <FarmBanner info={info} photoWidth={720} onPress={onPress} />
    </SwipeRow>
  );
}
