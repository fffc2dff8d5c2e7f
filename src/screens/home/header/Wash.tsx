import { rem, safePaddingTop, useColors } from "@/common";
import { GradientBGView } from "@/components";

const HEIGHT = safePaddingTop + rem(130);

/** The faint green that fades from the top of the screen. `below` is how far down its parent begins. */
export function Wash({ below = 0 }: { below?: number }) {
  const color = useColors();
  return (
    <GradientBGView
      colors={[color.homeMessageBarBG, color.nav]}
      direction="down"
      style={{ position: "absolute", top: -below, left: 0, right: 0, height: HEIGHT }}
    />
  );
}
