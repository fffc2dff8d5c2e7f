import type { Row } from "./row";

export const warning: Row[] = [];
