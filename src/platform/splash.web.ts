// A page has no splash screen.
export function holdSplash() {}

export function hideSplash() {}
