// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { useState } from "react";
import { afterEach, expect, test } from "vitest";
import { Press } from "../base/Press";
import { RowSlot } from "./RowSlot";

function Valve({ name }: { name: string }) {
  const [open, setOpen] = useState(false);
  return <Press role="switch" label={name} aria-checked={open} onPress={() => setOpen(true)} />;
}

const slot = (name: string) => (
  <RowSlot rowKey={name} row={name} index={0} renderItem={(row) => <Valve name={row} />} style={undefined} />
);
const valve = () => screen.getByRole("switch");

afterEach(cleanup);

test("没碰过的行把组件交给下一行", () => {
  const { rerender } = render(slot("东阀"));
  const first = valve();
  rerender(slot("西阀"));
  expect(valve()).toBe(first);
  expect(valve().getAttribute("aria-label")).toBe("西阀");
});

test.each([
  ["手指或鼠标", fireEvent.mouseDown],
  ["键盘", fireEvent.focus],
])("%s碰过的行留着自己的状态，但不传给下一行", (_, reach) => {
  const { rerender } = render(slot("东阀"));
  reach(valve());
  fireEvent.mouseUp(valve());
  fireEvent.click(valve());
  rerender(slot("东阀"));
  expect(valve().getAttribute("aria-checked")).toBe("true");

  rerender(slot("西阀"));
  expect(valve().getAttribute("aria-checked")).toBe("false");
});
