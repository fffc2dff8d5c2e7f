/** Many browsers cannot vibrate, and those that can complain when asked before the user has touched the page. */
export function vibrate(milliseconds: number): void {
  if (navigator.userActivation?.hasBeenActive) navigator.vibrate?.(milliseconds);
}
