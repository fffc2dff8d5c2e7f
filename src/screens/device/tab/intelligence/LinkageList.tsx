import { StyleSheet, View } from "react-native";
import { confirm, navigate, request, space, Utils, useAppEvent, usePagedList, write } from "@/common";
import { LinkageChain, LoadState, RowArrow, ShadowBox, SwipeRow, Text } from "@/components";
import type { LinkageRecord } from "@/records";

export function useLinkages() {
  const rules = usePagedList(() => request<LinkageRecord[]>("GET", "getLinkageList"), { keyOf: (rule) => rule.id });
  useAppEvent("LinkageListRefresh", rules.reload);
  return rules;
}

const nameOf = (rule: LinkageRecord) => rule.name || "未命名";

export function LinkageList({ rules }: { rules: ReturnType<typeof useLinkages> }) {
  const remove = async (rule: LinkageRecord) => {
    if (!(await confirm(`是否删除联动（${nameOf(rule)}）？`))) return;
    if (await write(request("DELETE", "delLinkage", { path: [rule.id] }), { message: "删除成功" }))
      rules.remove(rule.id);
  };

  return (
    <LoadState load={rules} isEmpty={rules.rows.length === 0} size="card" empty='未发现联动，点击右上角"+"进行添加~'>
      {rules.rows.map((rule) => (
        <SwipeRow key={rule.id} card icon="GarbageDelete" label={nameOf(rule)} onDelete={() => remove(rule)}>
          <LinkageRow info={rule} />
        </SwipeRow>
      ))}
    </LoadState>
  );
}

function LinkageRow({ info }: { info: LinkageRecord }) {
  const on = info.status === 1;
  return (
    <ShadowBox
      readsTexts
      label={nameOf(info)}
      onPress={() => navigate("LinkageProfile", { mode: "alter", initData: info })}
      style={styles.card}
    >
      <View style={styles.rule}>
        <Text size="lead" bold numberOfLines={1}>
          {nameOf(info)}
        </Text>
        <LinkageChain
          deviceCount={Utils.rowsOf(info.control_device_list).length}
          types={Utils.rowsOf(info.threshold_list).map((threshold) => threshold.type_represent)}
        />
      </View>
      <Text tone={on ? "textActive" : "textSub"}>{on ? "已开启" : "已关闭"}</Text>
      <RowArrow />
    </ShadowBox>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", alignItems: "center", gap: space.s, padding: space.l },
  rule: { flex: 1, gap: space.s },
});
