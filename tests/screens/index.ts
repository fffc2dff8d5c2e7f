// The table of all screens. The phone run, the bad answers and the accessibility check each walk it.
import { account } from "./account";
import { control } from "./control";
import { device } from "./device";
import { farm } from "./farm";
import { home } from "./home";
import { kit } from "./kit";
import { map } from "./map";
import { model } from "./model";
import { setup } from "./setup";
import { social } from "./social";
import { task } from "./task";
import { warning } from "./warning";

export type { Row } from "./row";

const BY_SUBSYSTEM = { kit, account, home, device, map, farm, setup, warning, control, social, task, model };

/** Every row. Its `title`, such as "device/History:", lets a test filter pick one row or one subsystem. */
export const SCREENS = Object.entries(BY_SUBSYSTEM).flatMap(([subsystem, rows]) =>
  rows.map((row) => ({ ...row, title: `${subsystem}/${row.name}:` })),
);
