import { type Row, row } from "./row";

export const social: Row[] = [row("ShareMenu", { shows: "分享", params: { options: {} } })];
