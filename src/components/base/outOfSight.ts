/** Props of what is laid out but not shown. Without `inert` the browser's tab key would still reach into it. */
export const OUT_OF_SIGHT = { "aria-hidden": true, inert: true };
