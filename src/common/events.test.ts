import { expect, test } from "vitest";
import { appSources } from "../../tests/support/sources";

const sources = appSources();
const namesIn = (call: RegExp) =>
  new Set(sources.flatMap(({ text }) => [...text.matchAll(call)].map(([, name]) => name)));

test("whoever listens has a sender, and whoever sends a listener", () => {
  const sent = namesIn(/\bemit(?:IfDone)?\(\s*"(\w+)"/g);
  const heard = namesIn(/\b(?:listen|useAppEvent)\(\s*"(\w+)"/g);

  expect([...heard].filter((name) => !sent.has(name))).toEqual([]);
  // No screen shows whether a node has taken over its functions.
  expect([...sent].filter((name) => !heard.has(name))).toEqual(["sensor_config_status_change"]);
});
