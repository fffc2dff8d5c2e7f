import { expect, test } from "vitest";
import { type Places, surprises } from "./places";

const folder = undefined;

test.each<[what: string, before: Places, after: Places, surprising: boolean]>([
  ["第一次出现", [], ["泵", "阀"], true],
  ["原样再来一次", ["泵", "阀"], ["泵", "阀"], false],
  ["下面多了一个", ["泵", "阀"], ["泵", "阀", "灯"], false],
  ["下面少了一个，滚到底的页面会往回退", ["泵", "阀"], ["泵"], true],
  ["上面少了一个", ["泵", "阀"], ["阀"], true],
  ["换了位置", ["泵", "阀"], ["阀", "泵"], true],
  ["上面多了一个分组", [folder, "泵"], [folder, folder, "泵"], false],
  ["分组没了，泵补上来", [folder, folder, "泵"], [folder, "泵"], true],
  ["全部消失", ["泵"], [], false],
])("%s", (_, before, after, surprising) => expect(surprises(before, after)).toBe(surprising));
