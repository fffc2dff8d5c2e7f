// A browser has these elements itself, so the library stays out of its script.
export const Circle = "circle";
export const Defs = "defs";
export const LinearGradient = "linearGradient";
export const Path = "path";
export const RadialGradient = "radialGradient";
export const Stop = "stop";
export const Svg = "svg";
export const Text = "text";
