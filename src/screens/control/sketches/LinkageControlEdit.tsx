import { useState } from "react";
import { showActionSheet } from "@/common";
import { ActionRow, AnimatedInput, Block, BlockLink, Line, Page } from "@/components";
import { doNothing } from "./parts";

const BY_TIME = { title: "定时策略" };
const BY_VALUE = { title: "定值策略" };

/** A sketch of the form of a linkage control. It saves nothing. */
export function LinkageControlEdit() {
  const [strategy, setStrategy] = useState<{ title: string }>();
  const chooseStrategy = () => showActionSheet([BY_TIME, BY_VALUE], { title: "取消" }, (_, item) => setStrategy(item));

  return (
    <Page scroll title="创建联动控制">
      <Block title="联动名称">
        <AnimatedInput placeholder="请输入联动名称" />
      </Block>
      <Block title="开关设备">
        <ActionRow placeholder="请选择设备" onPress={doNothing} />
        <Line inset={16} />
        <ActionRow placeholder="请选择开关" onPress={doNothing} />
      </Block>
      <Block title="采集设备">
        <ActionRow placeholder="请选择" label="采集设备 请选择" onPress={doNothing} />
      </Block>
      <Block title="选择策略" subTitle={<BlockLink title="增加" icon="BtnAddSquare" onPress={doNothing} />}>
        <ActionRow
          placeholder="请选择"
          label={`选择策略 ${strategy?.title ?? "请选择"}`}
          value={strategy?.title}
          onPress={chooseStrategy}
        />
      </Block>
      {strategy && (
        <Block title="阈值1" subTitle={<BlockLink kind="danger" title="删除" onPress={doNothing} />}>
          <ActionRow placeholder="请设置" onPress={doNothing} />
        </Block>
      )}
      {strategy?.title === BY_TIME.title && (
        <Block title="持续时间">
          <AnimatedInput placeholder="输入时长" inputMode="numeric" right="秒" />
        </Block>
      )}
    </Page>
  );
}
