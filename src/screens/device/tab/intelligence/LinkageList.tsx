import { StyleSheet, View } from "react-native";
import {
  confirmRemoval,
  navigate,
  request,
  rowsOf,
  space,
  useAppEvent,
  usePagedList,
  useWhenLoaded,
  write,
} from "@/common";
import { LinkageChain, LoadState, RowArrow, ShadowBox, SwipeRow, Text } from "@/components";
import type { LinkageRecord } from "@/records";

export function useLinkages() {
  const rules = usePagedList(() => request("getLinkageList"), { keyOf: (rule) => rule.id });
  useAppEvent("LinkageListRefresh", (changed) => {
    // On a weak line the list comes late, and a rule that was just switched off would still be called on.
    if (changed) rules.update(changed.id, changed.patch);
    void rules.reload();
  });
  return rules;
}

type Rules = ReturnType<typeof useLinkages>;

const nameOf = (rule: LinkageRecord) => rule.name || "未命名";

export function LinkageList({ rules }: { rules: Rules }) {
  const remove = async (rule: LinkageRecord) => {
    if (!(await confirmRemoval(`是否删除联动（${nameOf(rule)}）？`))) return;
    if (await write(request("delLinkage", { path: [rule.id] }), { message: "删除成功" })) rules.remove(rule.id);
  };

  return (
    <LoadState load={rules} isEmpty={rules.rows.length === 0} size="card" empty='未发现联动，点击右上角"+"进行添加~'>
      {rules.rows.map((rule) => (
        <SwipeRow key={rule.id} card icon="GarbageDelete" label={nameOf(rule)} onDelete={() => remove(rule)}>
          <LinkageRow info={rule} rules={rules} />
        </SwipeRow>
      ))}
    </LoadState>
  );
}

function LinkageRow({ info, rules }: { info: LinkageRecord; rules: Rules }) {
  // A rule is saved whole: opened from a list that is behind, its next save would undo the last one.
  const open = useWhenLoaded(rules, () => navigate("LinkageProfile", { mode: "alter", initData: info }));
  const on = info.status === 1;
  return (
    <ShadowBox readsTexts label={nameOf(info)} onPress={open} style={styles.card}>
      <View style={styles.rule}>
        <Text size="lead" bold numberOfLines={1}>
          {nameOf(info)}
        </Text>
        <LinkageChain
          deviceCount={rowsOf(info.control_device_list).length}
          types={rowsOf(info.threshold_list).map((threshold) => threshold.type_represent)}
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
