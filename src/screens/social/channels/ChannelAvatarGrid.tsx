import { View } from "react-native";
import { radius, rem, themed } from "@/common";
import { Photo } from "@/components";
import type { ChannelRecord } from "@/records";

const SIZE = 40;

/** Up to nine members' pictures in one circle; a row that is not full stands on top. */
export function ChannelAvatarGrid({ channel }: { channel: ChannelRecord }) {
  const styles = useStyles();
  const pictures = (channel.header_picture ?? "").split(",").filter(Boolean).slice(0, 9);
  const perRow = Math.ceil(Math.sqrt(pictures.length));
  // A hair less than its share, lest rounding push the last one into the next row.
  const side = `${Math.floor(1000 / perRow) / 10}%` as const;

  return (
    <View style={styles.circle}>
      {pictures.map((uri, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two members may have the same picture
        <Photo key={place} uri={uri} resize={SIZE / perRow} fallback="Portrait" style={{ width: side, height: side }} />
      ))}
    </View>
  );
}

const useStyles = themed((color) => ({
  circle: {
    width: rem(SIZE),
    height: rem(SIZE),
    flexDirection: "row",
    flexWrap: "wrap-reverse",
    justifyContent: "center",
    alignContent: "center",
    overflow: "hidden",
    borderRadius: radius.full,
    borderWidth: 1,
    borderColor: color.hairline,
    backgroundColor: color.fill,
  },
}));
