export { expect } from "@playwright/test";
export type { ControlClient } from "./control";
export { button, field } from "./find";
export { test } from "./fixtures";
export { openRoute, openTab, RECORDED, shownRoute } from "./openRoute";
export { expectSignedIn, openSignIn, passGuide, signIn, signInByForm, submitSignIn } from "./signIn";
