/** A page may not turn the screen. */
export function lockOrientation(_orientation: "portrait" | "landscape") {}
