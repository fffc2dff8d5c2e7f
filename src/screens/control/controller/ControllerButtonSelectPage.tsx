import { message, useNav, useParams, useTicks, writeOrAsk } from "@/common";
import { Button, EmptyTip, Page } from "@/components";
import { outputOf } from "./buttons";
import { CellGrid } from "./CellGrid";
import { ControllerButtonBox } from "./cells/ControllerButtonBox";
import { OutputControl } from "./OutputCell";
import { noteRefusal } from "./requests";

/** Lets the user choose several buttons, and runs the caller's task with them. */
export function ControllerButtonSelectPage() {
  const { title, list, asyncTask, callback } = useParams("ControllerButtonSelectPage");
  const { close } = useNav();
  const ticks = useTicks({ rows: list, keyOf: outputOf });

  const onConfirm = async () => {
    const selected = ticks.inTickOrder();
    if (selected.length === 0) return message("请点击选择至少一个按钮");
    if (!(await writeOrAsk(() => asyncTask(selected), noteRefusal))) return;
    callback?.(selected);
    close();
  };

  return (
    <Page title={title} footer={<Button title="完成" onPress={onConfirm} />}>
      {list.length === 0 && <EmptyTip subTip="没有未分组的按钮" />}
      <CellGrid>
        {list.map((button) => (
          <ControllerButtonBox
            key={button.route}
            configInfo={button}
            selectable
            selected={ticks.has(button)}
            onPress={() => ticks.toggle(button)}
          >
            <OutputControl button={button} />
          </ControllerButtonBox>
        ))}
      </CellGrid>
    </Page>
  );
}
