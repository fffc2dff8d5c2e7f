import { View } from "react-native";
import { navigate, radius, rem, rowsOf, space, themed, Utils, useLoad } from "@/common";
import { AutoResizeImage, LoadState, Photo, Press, Text } from "@/components";
import type { BrandRecord } from "@/records";
import { picturesOf } from "../crops/crop";
import { fetchCrops } from "../crops/requests";
import { Strip } from "./Strip";

export function Introduction({ text }: { text?: string | null }) {
  const styles = useStyles();
  if (!text) return <Text tone="textSub">暂无简介</Text>;
  return (
    <Text size="lead" style={styles.introduction}>
      {text}
    </Text>
  );
}

/** The farm's products. */
export function Crop({ farmID }: { farmID: string }) {
  const load = useLoad(() => fetchCrops(farmID), { query: farmID });
  const crops = rowsOf(load.data);
  return (
    <LoadState load={load} isEmpty={crops.length === 0} empty="空" size="line">
      <Strip label="农场作物">
        {crops.map((crop) => (
          <CropPoster key={crop.id} crop={crop} />
        ))}
      </Strip>
    </LoadState>
  );
}

function CropPoster({ crop }: { crop: BrandRecord }) {
  const styles = useStyles();
  const [img] = picturesOf(crop);
  const price = Utils.isEmpty(crop.price) ? "" : `￥${crop.price}${crop.price_unit ? `/${crop.price_unit}` : ""}`;
  const poster = (
    <>
      <Photo uri={img} size={[320, 160]} resize={320} radius="m" fallback="CropImageEmpty" />
      <View style={styles.tags}>
        <Text tone="onColor" bold numberOfLines={1} style={[styles.tag, styles.name]}>
          {crop.brand_name}
        </Text>
        {price !== "" && (
          <Text tone="onColor" bold style={[styles.tag, styles.price]}>
            {price}
          </Text>
        )}
      </View>
    </>
  );
  if (!img) return <View>{poster}</View>;
  return (
    <Press
      label={`${crop.brand_name ?? ""} ${price}`.trim()}
      activeOpacity={0.8}
      onPress={() => navigate("ImageViewerModal", { img })}
    >
      {poster}
    </Press>
  );
}

export function Certificate({ pictures }: { pictures: string[] }) {
  return (
    <Strip label="农场证书">
      {pictures.map((uri, index) => (
        <Press
          key={uri}
          label={`查看证书${index + 1}`}
          activeOpacity={0.8}
          onPress={() => navigate("ImageViewerModal", { img: pictures, initIndex: index })}
        >
          <AutoResizeImage uri={uri} fixHeight={215} resize={320} radius="s" />
        </Press>
      ))}
    </Strip>
  );
}

const useStyles = themed((color) => ({
  introduction: { lineHeight: rem(26) },
  tags: {
    position: "absolute",
    right: space.m,
    bottom: space.m,
    maxWidth: rem(296),
    flexDirection: "row",
    borderRadius: radius.s,
    overflow: "hidden",
  },
  tag: { paddingHorizontal: space.s, paddingVertical: space.xs },
  name: { flexShrink: 1, backgroundColor: color.tipGround },
  price: { backgroundColor: color.greenGround },
}));
