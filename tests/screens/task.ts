import type { Row } from "./row";

export const task: Row[] = [];
