import { useState } from "react";
import { Photo, type PhotoProps } from "./Photo";

interface AutoResizeImageProps extends Omit<PhotoProps, "size" | "onLoad"> {
  /** In points, like `maxWidth`. */
  fixHeight: number;
  maxWidth?: number;
}

/** A picture from the web at a fixed height, as wide as its own proportions make it; square until they are known. */
export function AutoResizeImage({ fixHeight, maxWidth = Number.POSITIVE_INFINITY, ...photo }: AutoResizeImageProps) {
  const [ratio, setRatio] = useState(1);
  return (
    <Photo
      size={[Math.min(fixHeight * ratio, maxWidth), fixHeight]}
      onLoad={({ source }) => setRatio(source.width / source.height || 1)}
      {...photo}
    />
  );
}
