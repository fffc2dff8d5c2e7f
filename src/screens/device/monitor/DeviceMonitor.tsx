import { Fragment, type ReactNode, useRef } from "react";
import { navigate, Utils, useDictionaries, useLatest, useLoad, useParams } from "@/common";
import { DeviceStatus, deviceName, InOrder, LoadState, ThemeBackgroundContainer } from "@/components";
import { BottomBar } from "./BottomBar";
import { Background, stripHeight } from "./background/Background";
import type { Steering } from "./background/steering";
import { CommentBlock } from "./blocks/CommentBlock";
import { DeviceDataEntry } from "./blocks/DeviceDataEntry";
import { DeviceInfoBlock } from "./blocks/DeviceInfoBlock";
import { FullDayVideo } from "./blocks/FullDayVideo";
import { ShareConfigBlock } from "./blocks/ShareConfigBlock";
import { type BlockName, contentsOf } from "./contents";
import { CollectDataBlock } from "./latest/CollectDataBlock";
import { NavBar } from "./NavBar";
import { fetchBrief } from "./requests";
import { Sheet } from "./Sheet";
import { GatewayNodeLatestData } from "./sensors/GatewayNodeLatestData";
import { NodeSensorLatestDataList } from "./sensors/NodeSensorLatestDataList";
import { useRelation } from "./useRelation";

const WECHAT_PLACES: Record<string, "session" | "timeline"> = { wx_friend: "session", wx_timeline: "timeline" };

export function DeviceMonitor() {
  const { device } = useParams("DeviceMonitor");
  const { device_id: deviceID, device_type: deviceType } = device;
  const contents = contentsOf(deviceType);
  const background = useRef<Steering>(null);
  useDictionaries();

  const brief = useLoad(() => fetchBrief(device), { query: deviceID });
  const relation = useRelation(device);
  // The two show together, or owners would be offered for a moment to follow their own device.
  const loading = brief.loading || relation.loading;
  const info = loading || Utils.isEmpty(brief.data) ? undefined : brief.data;
  const name = info && deviceName({ name: info.name, device_type: deviceType });

  // The device may finish loading while the menu stands open.
  const configureShare = useLatest((item: string) => {
    const whereToShare = WECHAT_PLACES[item];
    if (!whereToShare) return;
    const { owner, open_range } = relation.state;
    const rights = { owner: owner ?? 0, openRange: open_range };
    navigate("ShareConfig", { deviceID, deviceType, deviceName: name ?? "", whereToShare, ...rights });
  });
  const openShareMenu = () =>
    navigate("ShareMenu", {
      options: { menuItems: Object.keys(WECHAT_PLACES), onSelect: (item) => configureShare.current(item) },
    });

  const blocks: Record<BlockName, ReactNode> = {
    latest: <CollectDataBlock device={device} />,
    info: (
      <LoadState load={{ ...brief, loading }} isEmpty={!info} empty="暂无设备信息" size="line">
        {info && <DeviceInfoBlock name={name} info={info} relation={relation} />}
      </LoadState>
    ),
    comments: <CommentBlock device={device} />,
    nodes: <GatewayNodeLatestData device={device} />,
    sensors: <NodeSensorLatestDataList device={device} />,
    videos: <FullDayVideo device={device} commonState={loading ? undefined : relation.state} />,
    entries: <DeviceDataEntry device={device} name={name} entries={contents.entries} />,
    sharing: <ShareConfigBlock relation={relation} />,
  };

  return (
    <ThemeBackgroundContainer>
      <Background ref={background} device={device} kind={contents.background} />
      <NavBar
        title={name}
        overPhoto={contents.background !== "product"}
        onRight={contents.shareMenu ? openShareMenu : undefined}
      />
      <Sheet
        deviceID={deviceID}
        top={stripHeight(contents.background)}
        background={background}
        bar={<BottomBar device={device} relation={relation} />}
      >
        <DeviceStatus value={brief.data?.status}>
          <InOrder>
            {contents.blocks.map((block) => (
              <Fragment key={block}>{blocks[block]}</Fragment>
            ))}
          </InOrder>
        </DeviceStatus>
      </Sheet>
    </ThemeBackgroundContainer>
  );
}
