/** A page has no status bar; its scroll bars and form controls follow the mode instead. */
export function matchStatusBar(mode: "light" | "dark") {
  document.documentElement.style.colorScheme = mode;
}
