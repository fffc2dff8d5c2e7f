import { useState } from "react";
import { Keyboard, StyleSheet } from "react-native";
import { chooseOne, formOfRow, navigate, space, useNav, useParams, useRecordForm, write, writeOrAsk } from "@/common";
import { AnimatedInput, Block, Button, IosPopView, Page } from "@/components";
import type { BoardChartRecord, DevicePickRecord } from "@/records";
import { useAppSelector } from "@/store";
import { deviceConfigOf, PERIODS } from "../addChart/catalogue";
import { addBoard, editBoard, listBoards } from "../board/requests";
import { BoardChartCard } from "./BoardChartCard";
import { appended, configured, draftOf, removed } from "./draft";

/** Makes a board or changes one. Nothing reaches the server before "保存". */
export function BoardEditor() {
  const { mode, boardInfo, callback } = useParams("BoardEditor");
  const board = mode === "EDIT" ? boardInfo : undefined;
  const farmID = useAppSelector((state) => state.defaultFarm.id ?? "");
  const { close } = useNav();
  const fetchNewest = board && (() => formOfRow(listBoards(farmID), board.id, draftOf));
  const { form: draft, change, settle } = useRecordForm(draftOf(board), fetchNewest);
  const [pickingDevice, setPickingDevice] = useState(false);

  const addChart = () =>
    navigate("ChartTypeSelect", {
      addedChartSet: new Set(draft.charts.map((chart) => chart.type)),
      fromPage: "BoardEditor",
      callback: (chart) => change(appended(draft, chart)),
    });

  const chooseDevice = (chart: BoardChartRecord) => {
    const onPicked = ({ device }: DevicePickRecord) => {
      if (device) change(configured(draft, chart, deviceConfigOf(device)));
      setPickingDevice(false);
    };
    Keyboard.dismiss();
    setPickingDevice(true);
    navigate("DeviceFilter", { callback: onPicked });
  };

  const choosePeriod = (chart: BoardChartRecord) => {
    Keyboard.dismiss();
    chooseOne(PERIODS, String, null, (_, period) => change(configured(draft, chart, { period })));
  };

  const save = async () => {
    const settled = await settle(() => undefined);
    if (!settled) return;
    const { name, remark, charts } = settled;
    const content = { chart_config: JSON.stringify(charts), name, remark };
    const saved = await (board
      ? write(editBoard(farmID, board.id, content))
      : writeOrAsk(() => addBoard(farmID, content)));
    if (saved) close(callback);
  };

  return (
    <IosPopView.Container blur={pickingDevice}>
      <Page scroll title={board ? "编辑看板" : "新增看板"} footer={<Button title="保存" onPress={save} />}>
        <Block title="看板名称">
          <AnimatedInput
            label="看板名称"
            placeholder="请输入看板名称"
            value={draft.name}
            onChangeText={(name) => change({ name })}
          />
        </Block>
        <Block title="备注">
          <AnimatedInput
            label="备注"
            placeholder="请输入对看板的描述"
            value={draft.remark ?? ""}
            onChangeText={(remark) => change({ remark })}
          />
        </Block>
        {draft.charts.length > 0 && (
          <Block title="已选图表" bare>
            {draft.charts.map((chart, index) => (
              <BoardChartCard
                // biome-ignore lint/suspicious/noArrayIndexKey: a stored `seq` may be missing or stand twice
                key={index}
                chart={chart}
                onDelete={() => change(removed(draft, chart))}
                onDevice={() => chooseDevice(chart)}
                onPeriod={() => choosePeriod(chart)}
              />
            ))}
          </Block>
        )}
        <Button title="添加图表" icon="AddBtn" kind="quiet" onPress={addChart} style={styles.add} />
      </Page>
    </IosPopView.Container>
  );
}

const styles = StyleSheet.create({ add: { marginHorizontal: space.l, marginTop: space.l } });
