/** The server knows two kinds of phone; a browser counts as the first. */
export const OS: "android" | "ios" = "android";

export const insets = { top: 0, bottom: 0 };
