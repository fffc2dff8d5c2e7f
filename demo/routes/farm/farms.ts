import { passes } from "../../input";
import { route } from "../../route";
import { farmRow } from "../../views/farm";

export const farmRoutes = [
  route("GET /farm/farm/v2/list", ({ world, user, query, now }) =>
    world
      .farmsOf(user)
      .map((farm) => farmRow(world, user, farm, now))
      .filter((row) => passes(query, "owner", row.owner) && passes(query, "audit_status", row.audit_status)),
  ),
];
