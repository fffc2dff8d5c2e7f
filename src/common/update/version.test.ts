import { expect, test } from "vitest";
import { compareVersion } from "./version";

test.each([
  ["1.10.0", "1.9.3", true, false],
  ["2.0.0", "1.9.3", true, false],
  ["1.10.1", "1.10.0", false, true],
  ["1.10.0", "1.10.0", false, false],
  ["0.9.9", "1.0.0", false, false],
  ["1.2.1", "1.2", false, false],
])("%s offered to %s", (offered, installed, functionUpdate, patchUpdate) => {
  expect(compareVersion(offered, installed)).toEqual({ functionUpdate, patchUpdate });
});
