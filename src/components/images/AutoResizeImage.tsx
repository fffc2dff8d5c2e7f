import { useState } from "react";
import { Photo, type PhotoProps } from "./Photo";

interface AutoResizeImageProps extends Omit<PhotoProps, "size" | "onLoad"> {
  /** In points, like `maxWidth`. */
  fixHeight: number;
  maxWidth?: number;
}

/** A picture from the web at a fixed height, as wide as its own proportions make it; square until they are known. */
export function AutoResizeImage({ fixHeight, maxWidth = Number.POSITIVE_INFINITY, ...photo }: AutoResizeImageProps) {
  // Kept with its address, since a list hands this component from row to row.
  const [known, setKnown] = useState({ uri: photo.uri, ratio: 1 });
  const ratio = known.uri === photo.uri ? known.ratio : 1;
  return (
    <Photo
      size={[Math.min(fixHeight * ratio, maxWidth), fixHeight]}
      onLoad={({ source }) => setKnown({ uri: photo.uri, ratio: source.width / source.height || 1 })}
      {...photo}
    />
  );
}
