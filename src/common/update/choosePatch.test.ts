import { expect, test } from "vitest";
import { choosePatch } from "./choosePatch";

const entry = (patchCode: number) => ({
  appVersion: "1.0.0",
  patchCode,
  packageHash: `hash${patchCode}`,
  baseUrl: "https://patches.example",
  label: `v${patchCode}`,
});
const map = { "1.0.0": [entry(9), entry(7)], "1.1.0": [] };

test.each([
  ["没装过补丁，下载完整的包", "1.0.0", 0, "patch7.zip"],
  ["补丁号为空也算没装过", "1.0.0", "", "patch7.zip"],
  ["装过旧补丁，只下载差异", "1.0.0", 5, "patch5-patch7.zip"],
  ["已经装了最后一个", "1.0.0", 7, undefined],
  ["不退回更旧的补丁", "1.0.0", "10", undefined],
  ["这个版本的列表是空的", "1.1.0", 0, undefined],
  ["没有这个版本", "2.0.0", 0, undefined],
])("%s", (_title, appVersion, appPatch, archive) => {
  const patch = choosePatch(map, [], { appVersion, appPatch });
  expect(patch?.downloadUrl).toBe(archive && `https://patches.example/${archive}`);
});

test("同名的说明以最后一条为准，没有说明时既不强制也不静默", () => {
  const record = (label: string, description: string) => ({ label, description, mandatory: true, silent: true });
  const running = { appVersion: "1.0.0" };
  const records = [record("v7", "旧"), record("v7", "新"), record("v9", "别的")];

  expect(choosePatch(map, records, running)).toMatchObject({ description: "新", mandatory: true, silent: true });
  expect(choosePatch(map, [], running)).toMatchObject({ description: "", mandatory: false, silent: false });
});
