// Only shapes and SVG's own attributes: the browser twin knows no style lists and no press handlers.
export { Circle, Defs, LinearGradient, Path, RadialGradient, Stop, Svg, Text } from "react-native-svg";
