/** The browser's own dialogs block the page and cannot name their buttons: the app renders one instead. */
export const showNativeAlert = (): boolean => false;
