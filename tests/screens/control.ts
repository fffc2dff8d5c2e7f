import type { Row } from "./row";

export const control: Row[] = [];
