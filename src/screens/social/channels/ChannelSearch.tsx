import { useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { emit, rem, safePaddingTop, space, useIsBusy, usePagedList, write } from "@/common";
import { EmptyTip, IconBackButton, PagedList, SearchBar, ThemeBackgroundContainer } from "@/components";
import type { ChannelRecord } from "@/records";
import { MEMBER } from "./owner";
import { ResultItem } from "./ResultItem";
import { joinChannel, searchChannels } from "./requests";

/** Finds channels by their name, to join them. */
export function ChannelSearch() {
  // Not the list's query: a search that fails leaves the last results standing.
  const text = useRef("");
  const [searched, setSearched] = useState(false);
  const results = usePagedList<ChannelRecord>(() => searchChannels(text.current), {
    keyOf: (channel) => channel.id,
    enabled: searched,
    cover: true,
  });

  // Below a new name, the last results would pass for its own as soon as the busy cover goes.
  const isCovered = useIsBusy();
  const isSearching = results.loading && !results.loadingMore && !isCovered;

  const onSearch = (submitted: string) => {
    text.current = submitted;
    setSearched(true);
    return results.reload();
  };

  const join = async ({ id }: ChannelRecord) => {
    if (!(await write(joinChannel(id)))) return;
    results.update(id, { owner: MEMBER });
    emit("update_channel_list");
  };

  return (
    <ThemeBackgroundContainer>
      <View style={styles.header}>
        <IconBackButton />
        <SearchBar autoFocus placeholder="输入频道名称搜索" onSubmit={onSearch} style={styles.field} />
      </View>
      {searched ? (
        <PagedList
          list={isSearching ? { ...results, rows: [] } : results}
          cards
          pull={false}
          empty="没有找到频道"
          endText={null}
          renderItem={(channel) => <ResultItem channel={channel} onJoin={() => join(channel)} />}
        />
      ) : (
        <EmptyTip subTip="按名称找到频道，即可加入" style={styles.hint} />
      )}
    </ThemeBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: "row", paddingTop: safePaddingTop + space.s, paddingLeft: space.xs, paddingRight: space.l },
  field: { flex: 1 },
  hint: { paddingTop: rem(72) },
});
