import { expect, test } from "vitest";
import { routeNames, routes } from "./routes";
import { unfinished, waysOn } from "./unfinished";

test("the list of unfinished routes names exactly those without a screen", () => {
  const withoutScreen = Object.keys(routes).filter((name) => !routes[name]?.load);
  expect([...unfinished].sort()).toEqual(withoutScreen.sort());
  expect(unfinished).toEqual(expect.arrayContaining(Object.keys(waysOn)));
});

test("a signed-out user starts at the guide", () => {
  expect(routeNames("signedOut")[0]).toBe("Guide");
});
