import { emit, navigate, useLoad, useParams, write } from "@/common";
import { ActionRow, Block, InOrder, Page, Switch } from "@/components";
import type { ChannelRecord } from "@/records";
import { ChannelMemberStrip } from "./ChannelMemberStrip";
import { MEMBER } from "./owner";
import { fetchMembers, pinChannel, renameChannel } from "./requests";
import { updateOpenChannel } from "./updateOpenChannel";

export function ChannelInfo() {
  const { channel } = useParams("ChannelInfo");
  const members = useLoad(() => fetchMembers(channel.id));

  const announce = (fields: Partial<ChannelRecord>) => {
    updateOpenChannel({ ...channel, ...fields });
    emit("update_channel_list");
  };

  const pin = async (on: boolean) =>
    (await write(pinChannel(channel.id, on), { cover: false })) && announce({ is_top: Number(on) });

  const rename = async (name: string) => {
    const answer = await renameChannel(channel.id, name);
    if (answer.code !== 200) return answer;
    announce({ name });
    void members.reload();
    return answer;
  };

  const toAlterChannelName = () =>
    navigate("SingleInputPage", {
      data: {
        title: "修改频道名称",
        oldValue: channel.name,
        placeHolder: "请输入新的频道名称",
        networkRequest: rename,
      },
    });

  const pinSwitch = <Switch label="置顶频道" checked={channel.is_top === 1} onSwitch={pin} />;

  return (
    <Page title="频道信息" scroll>
      <InOrder>
        <Block title="频道成员">
          <ChannelMemberStrip channelId={channel.id} members={members} />
        </Block>
        <Block title="频道名称">
          <ActionRow value={channel.name} onPress={channel.owner === MEMBER ? undefined : toAlterChannelName} />
        </Block>
        <Block>
          <ActionRow title="置顶频道" accessory={pinSwitch} />
        </Block>
      </InOrder>
    </Page>
  );
}
