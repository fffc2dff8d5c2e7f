import type { Row } from "./row";

export const model: Row[] = [];
