import { Constants } from "@/common";
import { Block, NavButton, Page } from "@/components";
import { DeviceTile } from "../DeviceTile";
import { doNothing } from "./parts";

/** A sketch of one linkage control. */
export function LinkageControlDetail() {
  return (
    <Page scroll title="xx联动" right={<NavButton label="编辑" icon="MoreMenuEditIcon" onPress={doNothing} />}>
      <Block bare title="开关设备">
        <DeviceTile info={{ device_type: Constants.CONTROLLER, status: "online" }} title="C设备  双按键 I/O 04" />
      </Block>
      <Block bare title="采集设备">
        <DeviceTile info={{ device_type: Constants.RX1, status: "online" }} title="一号大棚监测仪" />
      </Block>
      <Block bare title="联动策略">
        {null}
      </Block>
    </Page>
  );
}
