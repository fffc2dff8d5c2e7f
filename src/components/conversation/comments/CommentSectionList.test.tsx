// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { CommentSectionList } from "./CommentSectionList";

afterEach(cleanup);

const data = ["刚浇过", "再浇一遍", "明天有雨"].map((message, index) => ({ id: `R${index}`, message }));
const section = { id: "C1", message: "该浇水了", data, sectionIndex: 4 };

test("replies are folded to the first until the screen unfolds them, and a like names its place", () => {
  const on = { showAllReply: vi.fn(), onPraiseBtnPress: vi.fn() };
  const { rerender } = render(<CommentSectionList sections={[section]} {...on} />);
  expect(screen.queryByText("刚浇过")).not.toBeNull();
  expect(screen.queryByText("再浇一遍")).toBeNull();
  fireEvent.click(screen.getByText("展开其他2条回复"));

  rerender(<CommentSectionList sections={[{ ...section, showAll: true }]} {...on} />);
  for (const like of screen.getAllByLabelText(/^点赞/)) fireEvent.click(like);
  fireEvent.click(screen.getByText("收起"));

  expect(on.showAllReply.mock.calls).toEqual([
    [4, true],
    [4, false],
  ]);
  expect(on.onPraiseBtnPress.mock.calls).toEqual([
    ["C1", 4, undefined],
    ["R0", 4, 0],
    ["R1", 4, 1],
    ["R2", 4, 2],
  ]);
});
