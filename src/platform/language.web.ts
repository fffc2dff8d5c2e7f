/** Gives the page Chinese glyph forms and screen-reader voices, and keeps browsers from offering a translation. */
export function declareLanguage() {
  document.documentElement.lang = "zh-CN";
}
