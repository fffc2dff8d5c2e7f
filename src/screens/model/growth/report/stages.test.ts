import { expect, test } from "vitest";
import { splitByGrowthStage, stageBands } from "./stages";

const DAYS = [1, 2, 3, 4, 5];

test.each([
  ["fewer days than there are", [2, 2], ["12", "34"], ["0-1", "1-3"]],
  ["more days than there are", [3, 4, 2], ["123", "45", ""], ["0-2", "2-edge"]],
  ["a stage that starts just after the last day", [5, 1], ["12345", ""], ["0-4", "4-edge"]],
  ["a later stage of no days", [2, 0, 1], ["12", "", "3"], ["0-1", "1-1", "1-2"]],
  ["a first stage of no days", [0, 2], ["", "12"], undefined],
])("stages with %s", (_, lengths, cards, bands) => {
  const stages = lengths.map((day_range) => ({ name: "苗期", color: "", day_range }));
  expect(splitByGrowthStage({ at: DAYS, values: DAYS }, stages).map(({ days }) => days.values.join(""))).toEqual(cards);
  expect(stageBands(DAYS.length, stages)?.map(({ from, to }) => `${from}-${to ?? "edge"}`)).toEqual(bands);
});
