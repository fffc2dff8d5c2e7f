import { View } from "react-native";
import { navigate, openPolicy, request, space, themed, useFilter, usePagedList } from "@/common";
import { EmptyTip, Nav, NavButton, PagedList, SearchBar, ShadowBox, ThemeBackgroundContainer } from "@/components";
import { News } from "./News";
import { type PolicyFilter, PolicyFilterBar } from "./PolicyFilterBar";

const END_TEXT = "- 加载完毕 -";

const fetchPolicies = ({ order, regionId = "", keyword }: PolicyFilter, page_no: number) =>
  request("getPolicy", { query: { page_no, page_size: 50, time_order_cond: order, province_code: regionId, keyword } });

export function PolicyNews() {
  const styles = useStyles();
  const filter = useFilter<PolicyFilter>({ order: "desc", keyword: "" });
  const policies = usePagedList((page) => fetchPolicies(filter.value, page), {
    query: filter,
    keyOf: (policy) => policy.id,
  });

  return (
    <ThemeBackgroundContainer>
      <ShadowBox style={styles.header}>
        <Nav
          look="plain"
          title="政策速递"
          right={<NavButton label="订阅" icon="PolicySubscribe" onPress={() => navigate("PolicySubscribeSetting")} />}
        />
        <View style={styles.search}>
          <SearchBar placeholder="输入标题或发布者搜索" onSubmit={(keyword) => filter.choose({ keyword })} />
        </View>
        <PolicyFilterBar filter={filter} />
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
