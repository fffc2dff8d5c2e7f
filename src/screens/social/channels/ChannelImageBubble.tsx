import { useState } from "react";
import { PixelRatio } from "react-native";
import { fontRem, navigate, rem, Utils, useLoad, windowWidth } from "@/common";
import { Photo, Press } from "@/components";
import { pictureBox, SIDE, type Size } from "./pictureBox";

const WIDEST = windowWidth - rem(120);

async function fetchSize(address: string) {
  const info = await Utils.getImageInfo(address);
  return { code: 200, data: { size: info && { width: info.ImageWidth, height: info.ImageHeight } } };
}

/** The storage tells the size of its own pictures, and cuts them to it. Any other is measured when it has loaded. */
export function ChannelImageBubble({ address }: { address: string }) {
  // A photo that has just been stored stays drawn from its file, or it would be gone for a moment.
  const [drawn, setDrawn] = useState(address);
  const told = useLoad(() => fetchSize(drawn), { query: drawn, live: false }).data;
  const [measured, setMeasured] = useState<Size>();
  const pixels = told?.size ?? measured;
  const box = pixels?.width ? pictureBox(pixels, PixelRatio.get(), WIDEST) : { width: SIDE, height: SIDE };

  return (
    <Press label="查看图片" onPress={() => navigate("ImageViewerModal", { img: address })}>
      <Photo
        uri={told && drawn}
        resize={told?.size ? box.width / fontRem : undefined}
        contentFit="contain"
        radius="xs"
        onLoad={({ source }) => setMeasured(source)}
        onFailure={() => setDrawn(address)}
        style={box}
      />
    </Press>
  );
}
