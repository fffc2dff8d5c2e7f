import { askForText, navigate } from "@/common";
import { NavButton, Page, PagedList, SwipeRow } from "@/components";
import { ChannelItem } from "./ChannelItem";
import { useChannels } from "./useChannels";

export function ChannelList() {
  const { list, enter, create, togglePin, remove } = useChannels();

  const askForName = () => askForText("创建频道", "请输入频道名称", { placeholder: "请输入" }, create);

  const buttons = (
    <>
      <NavButton label="搜索频道" icon="IconSearch" onPress={() => navigate("ChannelSearch")} />
      <NavButton label="创建频道" icon="AddBtn" onPress={askForName} />
    </>
  );

  return (
    <Page title="聊天频道" right={buttons}>
      <PagedList
        list={list}
        cards
        empty="还没有加入频道"
        endText={null}
        renderItem={(channel) => (
          <SwipeRow
            card
            label={channel.name}
            other={{ action: channel.is_top ? "取消置顶" : "置顶", onPress: () => togglePin(channel) }}
            onDelete={channel.is_sys_default === 1 ? undefined : () => remove(channel)}
          >
            <ChannelItem channel={channel} onPress={() => enter(channel)} />
          </SwipeRow>
        )}
      />
    </Page>
  );
}
