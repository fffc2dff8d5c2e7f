import { routes } from "@/app/routes";
import { SCREENS } from "./screens";
import { expect, test } from "./support";

test("every built route has a row in the table of screens, and every row a name of its own", () => {
  const built = Object.keys(routes).filter((name) => routes[name]?.load);
  expect(new Set(SCREENS.map(({ route }) => route))).toEqual(new Set(built));
  const names = SCREENS.map(({ name }) => name);
  expect(names).toEqual([...new Set(names)]);
});
