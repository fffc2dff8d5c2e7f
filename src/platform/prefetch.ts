/** A phone has all scripts on board. */
export function prefetchScripts(_loaders: (() => Promise<unknown>)[]) {}
