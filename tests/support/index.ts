export { expect } from "@playwright/test";
export type { ControlClient } from "./control";
export { test } from "./fixtures";
export { openSignIn, signIn } from "./signIn";
