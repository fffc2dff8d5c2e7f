// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { CommentItem } from "./CommentItem";

afterEach(cleanup);

const toHost = { id: "1", parent_id: "host", nick_name: "李四", message: "该浇水了" };
const toReply = { id: "2", parent_id: "1", nick_name: "王五", message: "刚浇过" };

test("the first three replies show, and one to another reply names its author", () => {
  const back = [toHost, toReply, { ...toHost, id: "3" }, { ...toHost, id: "4", message: "第四条" }];
  const { textContent } = render(<CommentItem message={{ id: "host", back }} />).container;
  expect(textContent).toContain("李四:  该浇水了王五回复李四:  刚浇过李四");
  expect(textContent).not.toContain("第四条");
});

test.each([
  [toHost, false],
  [toReply, true],
])("under its host, only a reply to another reply quotes it (%#)", (message, quotes) => {
  const { container } = render(<CommentItem message={message} hostMessageID="host" replyToMessage={toHost} />);
  expect(container.textContent.includes("//@李四：该浇水了")).toBe(quotes);
});

test.each([
  [1, "删除", ["delete 1 7"]],
  [0, "回复", ["reply 1 7"]],
  [2, "回复", []],
])("with owner %i, %s reports %j and does not press the row", (owner, action, reports) => {
  const told: string[] = [];
  const tell = (what: string) => (id: string, index: number) => told.push(`${what} ${id} ${index}`);
  const on = { onPress: tell("row"), onDeletePress: tell("delete"), onReplyPress: tell("reply") };
  render(<CommentItem message={{ ...toHost, owner }} index={7} {...on} />);
  fireEvent.click(screen.getByLabelText(action));
  expect(told).toEqual(reports);
});
