import { type ReactNode, useEffect, useRef } from "react";
import { View } from "react-native";
import { useAppEvent } from "@/common/events";
import { radius, rem, space, TOUCH } from "@/common/layout";
import { silently } from "@/common/loading/useKeyedLoader";
import { useLoad } from "@/common/loading/useLoad";
import { useReturn } from "@/common/navigation";
import { themed } from "@/common/theme";
import { formatDate, parseDate } from "@/common/utils/dates";
import { rowsOf } from "@/common/utils/values";
import type { ResultRecord, WarnRuleRecord } from "@/records";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { GuardedSwitch } from "../choices/GuardedSwitch";
import { ShadowBox } from "../surfaces/ShadowBox";

interface ForewarningCardProps {
  rule: WarnRuleRecord;
  /** Asked again whenever `rule` is another record, on coming back, and when a log has fewer unread warnings. */
  countUnread: () => Promise<ResultRecord<number>>;
  /** Adds the line "创建时间:". */
  dated?: boolean;
  onPress: () => unknown;
  /** Without it the unread count is only a text. */
  onLogPress?: () => unknown;
  /** As that of a `Switch`. */
  onSwitch: (on: boolean) => unknown;
}

/** A forewarning rule of a device or a land, with its unread warnings and its switch; it stands in a `SwitchArea`. */
export function ForewarningCard({ rule, countUnread, dated, onPress, onLogPress, onSwitch }: ForewarningCardProps) {
  const styles = useStyles();
  const unread = `日志未读:${useUnread(rule, countUnread)}`;
  const unreadText = <Text tone="textActive">{unread}</Text>;
  const valid = rule.effect === 0;
  const symptoms = rowsOf(rule.value_setting).map(({ symptom }, index) => `${index + 1}.${symptom ?? ""}`);

  // The count and the switch lie over the card, not in it: a screen reader cannot reach into a button.
  return (
    <ShadowBox>
      <Press label={rule.name} readsTexts activeOpacity={0.8} onPress={() => onPress()} style={styles.body}>
        <View style={styles.heading}>
          <Text size="lead" bold numberOfLines={1} style={styles.name}>
            {rule.name}
          </Text>
          <View style={[styles.pill, valid && styles.valid]}>
            <Text size="caption" tone={valid ? "onColor" : "textMain"}>
              {valid ? "未过期" : "已过期"}
            </Text>
          </View>
        </View>
        <Fact name="检测次数:">{rule.check_count}</Fact>
        <Fact name="创建人:">{rule.user_nick_name}</Fact>
        {dated && <Fact name="创建时间:">{creationText(rule.create_at)}</Fact>}
        <Fact name="现象描述:">{symptoms.join("\n")}</Fact>
      </Press>
      {onLogPress ? (
        <Press label={unread} onPress={() => onLogPress()} style={styles.unread}>
          {unreadText}
        </Press>
      ) : (
        <View style={[styles.unread, styles.untouched]}>{unreadText}</View>
      )}
      <View style={styles.switch}>
        <GuardedSwitch label={`启用${rule.name ?? ""}`} checked={rule.able === 1} onSwitch={onSwitch} />
      </View>
    </ShadowBox>
  );
}

function useUnread(rule: WarnRuleRecord, countUnread: ForewarningCardProps["countUnread"]) {
  const { data, error, loading, reload } = useLoad(countUnread, {
    query: rule.id,
    enabled: Boolean(rule.id),
    // It follows its rule, which the list loads again.
    live: false,
    onError: silently,
  });
  useAppEvent("warn_read_count_reduce", reload);
  // A notice of a new warning leads away from the card.
  useReturn(reload);
  const counted = useRef(rule);
  useEffect(() => {
    if (counted.current !== rule) void reload();
    counted.current = rule;
  }, [rule, reload]);
  // A 0 would say that nothing has happened in the field.
  const unknown = error || (loading && data === undefined);
  return unknown ? "--" : Number(data) || 0;
}

function creationText(createdAt: WarnRuleRecord["create_at"]) {
  const date = Number(createdAt) ? new Date(Number(createdAt)) : parseDate(String(createdAt));
  return date && formatDate(date).fullDateWithoutSecond;
}

function Fact({ name, children }: { name: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      <Text tone="textSub" style={styles.factName}>
        {name}
      </Text>
      <Text style={styles.factValue}>{children}</Text>
    </View>
  );
}

const LINE = rem(22);

const useStyles = themed((color) => ({
  body: { padding: space.l, paddingTop: space.xs, gap: space.xxs },
  heading: { height: TOUCH, marginRight: rem(100), flexDirection: "row", alignItems: "center", gap: space.s },
  name: { flexShrink: 1 },
  pill: {
    paddingHorizontal: space.s,
    paddingVertical: space.xxs,
    borderRadius: radius.full,
    backgroundColor: color.fill,
  },
  valid: { backgroundColor: color.greenGround },
  fact: { flexDirection: "row", gap: space.xs, marginRight: TOUCH + space.s },
  factName: { minWidth: rem(66), lineHeight: LINE },
  factValue: { flex: 1, lineHeight: LINE },
  unread: { position: "absolute", top: space.xs, right: space.l, height: TOUCH, justifyContent: "center" },
  untouched: { pointerEvents: "none" },
  switch: {
    position: "absolute",
    top: TOUCH + space.xs,
    bottom: space.l,
    right: space.l,
    justifyContent: "center",
    pointerEvents: "box-none",
  },
}));
