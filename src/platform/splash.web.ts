// The page's splash screen (index.html) goes by itself.
export function holdSplash() {}

export function hideSplash() {}
