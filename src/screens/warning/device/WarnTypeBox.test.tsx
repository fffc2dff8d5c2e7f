// @vitest-environment jsdom
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { Button, useDialog } from "@/components";
import { WarnTypeBox } from "./WarnTypeBox";

const press = (name: string | RegExp) => fireEvent.click(screen.getByRole("button", { name }));
const chosen = vi.fn();

function Opener() {
  const dialog = useDialog();
  return (
    <>
      <Button title="添加" onPress={() => dialog.show()} />
      <WarnTypeBox dialog={dialog} onWarnTypeSelect={chosen} />
    </>
  );
}

test("说明能开能收，选中的类型只报告一次", () => {
  const { unmount } = render(<Opener />);
  press("添加");
  press("说明");
  press(/^1、瞬时值预警/);
  expect(screen.queryByText("2、周围环境预警")).toBeNull();

  press("周围环境预警");
  press("平均值预警");
  expect(chosen.mock.calls).toEqual([[2]]);
  unmount();
});
