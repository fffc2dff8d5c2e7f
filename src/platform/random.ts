/** A text that nobody can guess, from the system's own generator: Hermes has no `crypto`. */
export const randomToken = () => globalThis.expo.uuidv4().replace(/-/g, "");
