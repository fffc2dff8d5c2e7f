import type { Row } from "./row";

export const setup: Row[] = [];
