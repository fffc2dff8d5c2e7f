/** A phone app declares its language in its build. */
export function declareLanguage() {}
