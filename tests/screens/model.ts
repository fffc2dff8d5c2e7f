import { type Row, row } from "./row";

export const model: Row[] = [row("Tools", { shows: "工具箱" })];
