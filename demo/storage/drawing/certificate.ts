import { range } from "../../world/lists";
import { circle, pick, rect, svg } from "./svg";

/** A framed document with a seal. */
export function certificate(name: string) {
  const frame = pick(["#C8A354", "#4F9D5C", "#5C86B5"], name);
  return svg(
    1200,
    900,
    rect(0, 0, 1200, 900, "#FBF7EC"),
    rect(50, 50, 1100, 800, "none", `stroke="${frame}" stroke-width="18"`),
    rect(84, 84, 1032, 732, "none", `stroke="${frame}" stroke-width="4"`),
    rect(380, 180, 440, 56, frame, 'rx="12"'),
    range(0, 3).map((line) => rect(200, 340 + line * 76, line === 3 ? 420 : 800, 22, "#D9D3C3", 'rx="11"')),
    circle(900, 680, 78, "none", 'stroke="#D2483B" stroke-width="12"'),
    circle(900, 680, 30, "#D2483B"),
  );
}
