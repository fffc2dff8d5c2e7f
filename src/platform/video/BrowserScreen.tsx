import type { ComponentProps } from "react";

const FILL = { position: "absolute", width: "100%", height: "100%", objectFit: "contain" } as const;

/** Where a browser's player draws. */
export function BrowserScreen(props: ComponentProps<"video">) {
  return <video playsInline disablePictureInPicture style={FILL} {...props} />;
}
