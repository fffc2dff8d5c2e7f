import { routes } from "@/app/routes";
import { SCREENS } from "./screens";
import { expect, test } from "./support";

test("every route has a row in the table of screens, and every row a name of its own", () => {
  expect(new Set(SCREENS.map(({ route }) => route))).toEqual(new Set(Object.keys(routes)));
  const names = SCREENS.map(({ name }) => name);
  expect(names).toEqual([...new Set(names)]);
});
