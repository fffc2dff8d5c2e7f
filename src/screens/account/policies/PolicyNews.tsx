import { useState } from "react";
import { View } from "react-native";
import { navigate, openPolicy, request, space, themed, usePagedList } from "@/common";
import { EmptyTip, Nav, NavButton, PagedList, SearchBar, ShadowBox, ThemeBackgroundContainer } from "@/components";
import type { PolicyNewsRecord } from "@/records";
import { FilterBar, type PolicyFilter } from "./FilterBar";
import { News } from "./News";

const END_TEXT = "- 加载完毕 -";

type Search = PolicyFilter & { keyword: string };

export function PolicyNews() {
  const styles = useStyles();
  // `turn` counts the choices, so that making the same one again also starts from a fresh first page.
  const [search, setSearch] = useState<Search & { turn: number }>({ order: "desc", keyword: "", turn: 0 });
  const { order, region, keyword, turn } = search;

  const policies = usePagedList<PolicyNewsRecord>(
    (page_no) =>
      request("GET", "getPolicy", {
        query: { page_no, page_size: 50, time_order_cond: order, province_code: region?.regionId ?? "", keyword },
      }),
    { query: turn, keyOf: (policy) => policy.id },
  );

  const choose = (change: Partial<Search>) => setSearch((old) => ({ ...old, ...change, turn: old.turn + 1 }));

  return (
    <ThemeBackgroundContainer>
      <ShadowBox style={styles.header}>
        <Nav
          look="plain"
          title="政策速递"
          right={<NavButton label="订阅" icon="PolicySubscribe" onPress={() => navigate("PolicySubscribeSetting")} />}
        />
        <View style={styles.search}>
          <SearchBar placeholder="输入标题或发布者搜索" onSubmit={(keyword) => choose({ keyword })} />
        </View>
        <FilterBar region={region} order={order} onChange={choose} />
      </ShadowBox>
      <PagedList
        cards
        list={policies}
        renderItem={(policy) => <News policy={policy} onPress={() => openPolicy(policy)} />}
        endText={END_TEXT}
        empty={<EmptyTip icon="SearchNoResult" mainTip="没有找到相关政策" subTip={END_TEXT} />}
      />
    </ThemeBackgroundContainer>
  );
}

const useStyles = themed((color) => ({
  header: { zIndex: 1, borderTopLeftRadius: 0, borderTopRightRadius: 0, backgroundColor: color.nav },
  search: { paddingHorizontal: space.l, paddingBottom: space.xxs },
}));
