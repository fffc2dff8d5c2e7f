// The page's splash screen (public/index.html) goes by itself.
export function holdSplash() {}

export function hideSplash() {}
