import { useColors } from "@/common/theme";
import { clamp } from "@/common/utils/numbers";
import { Circle, Defs, LinearGradient, RadialGradient, Stop, Svg } from "@/platform/svg";

interface RingProgressProps {
  /** From 0 to 100; anything beyond counts as the nearer end. */
  percent?: number;
  size?: number;
  barWidth?: number;
  trackBarWidth?: number;
}

/** A percentage as an arc that runs clockwise from the top, with a glowing knob at its end. */
export function RingProgress({ percent = 0, size = 100, barWidth = 2, trackBarWidth = 1.5 }: RingProgressProps) {
  const color = useColors();
  const share = clamp(percent || 0, 0, 100) / 100;
  const centre = size / 2;
  // The glow is twice as wide as the bar and must not be cut off at the edge.
  const radius = centre - 2 * barWidth;
  const circumference = 2 * Math.PI * radius;
  const ring = { cx: centre, cy: centre, r: radius, fill: "none" };
  const angle = 2 * Math.PI * share;
  const end = { cx: centre + radius * Math.sin(angle), cy: centre - radius * Math.cos(angle) };

  return (
    <Svg width={size} height={size} role="img" aria-label={`进度 ${Math.round(share * 100)}%`}>
      <Defs>
        {/* Turned a quarter with the bar, this runs from right to left. */}
        <LinearGradient id="linear" x1="0" y1="1" x2="0" y2="0">
          <Stop offset="0" stopColor="#2EAFE6" />
          <Stop offset="0.5" stopColor="#00FCFF" />
          <Stop offset="1" stopColor="#00FECB" />
        </LinearGradient>
        <RadialGradient id="grad" cx="50%" cy="50%" r="200%">
          <Stop offset="0" stopColor={color.onColor} />
          <Stop offset="1" stopColor="#00BAFF" stopOpacity={0.5} />
        </RadialGradient>
      </Defs>
      <Circle {...ring} stroke={color.fill} strokeWidth={trackBarWidth} />
      {/* A dashed circle, since an arc whose ends meet at 100 draws nothing. */}
      <Circle
        {...ring}
        stroke="url(#linear)"
        strokeWidth={barWidth}
        strokeDasharray={[share * circumference, circumference]}
        transform={`rotate(-90 ${centre} ${centre})`}
      />
      <Circle {...end} r={2 * barWidth} fill="url(#grad)" />
      <Circle {...end} r={barWidth} fill="#17D1F2" stroke={color.onColor} strokeWidth={barWidth / 10} />
    </Svg>
  );
}
