import { expect, test } from "vitest";
import { routeNames } from "./routes";

test("a signed-out user starts at the guide", () => {
  expect(routeNames("signedOut")[0]).toBe("Guide");
});
