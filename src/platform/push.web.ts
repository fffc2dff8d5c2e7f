import type { PushKit } from "./push";

export const pushKit: PushKit | null = null;
