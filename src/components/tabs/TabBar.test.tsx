// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { afterEach, expect, test } from "vitest";
import { TabBar } from "./TabBar";

afterEach(cleanup);

test.each([
  { scrollable: false, initTabIndex: 2, first: 2 },
  { scrollable: true, initTabIndex: -3, first: 0 },
])("reports its first tab once, then only real changes %j", ({ first, ...props }) => {
  const reports: number[] = [];
  const bar = (count: number) => (
    <TabBar
      tabs={["全部", "进行中", { title: "已收获", subTitle: `(${count})` }]}
      onChange={(index) => reports.push(index)}
      {...props}
    />
  );
  const { rerender } = render(bar(0));
  rerender(bar(5));
  fireEvent.click(screen.getByRole("tab", { selected: true }));
  expect(reports).toEqual([first]);

  fireEvent.click(screen.getByRole("tab", { name: "进行中" }));
  expect(reports).toEqual([first, 1]);
});
