import { StyleSheet, View } from "react-native";
import { Constants, type Load, space, textSize, useDictionaries } from "@/common";
import {
  BlockLink,
  describeSensorConfig,
  GuardedSwitch,
  LoadState,
  Section,
  ShadowBox,
  SwitchArea,
  Text,
} from "@/components";
import type { SensorConfigRecord } from "@/records";
import { KindIcon } from "../KindIcon";

const { OPEN, OPENING, CLOSING } = Constants.SWITCH_STATUS_CODE;

const hasSwitch = ({ sensor_type }: SensorConfigRecord) => sensor_type === Constants.CONTROL_SENSOR;
const switchIn = (config: SensorConfigRecord, index: number) => (hasSwitch(config) ? (config.id ?? index) : null);

interface CardActions {
  onPress: (config: SensorConfigRecord) => void;
  /** Without it a switch only shows. */
  onSwitch?: (config: SensorConfigRecord, on: boolean) => unknown;
}

interface FunctionCardsProps extends CardActions {
  load: Load<SensorConfigRecord[]>;
  onAdd?: () => unknown;
}

/** The section "设备功能": two cards to a row. */
export function FunctionCards({ load, onAdd, onPress, onSwitch }: FunctionCardsProps) {
  return (
    <Section
      cards
      title="设备功能"
      accessory={onAdd && <BlockLink title="添加功能" icon="BtnAddSquare" onPress={onAdd} />}
    >
      <LoadState load={load} empty="暂无功能" size="line">
        <SwitchArea places={(load.data ?? []).map(switchIn)}>
          <View style={styles.grid}>
            {load.data?.map((config, index) => (
              <NodeFunctionCard key={config.id ?? index} config={config} onPress={onPress} onSwitch={onSwitch} />
            ))}
          </View>
        </SwitchArea>
      </LoadState>
    </Section>
  );
}

function NodeFunctionCard({ config, onPress, onSwitch }: CardActions & { config: SensorConfigRecord }) {
  const { sensor_type, control_status: status, on_time_control } = config;
  const title = config.config_name || config.sensor_name || "功能";
  useDictionaries();

  return (
    <View style={styles.cell}>
      <ShadowBox label={title} readsTexts onPress={() => onPress(config)} style={styles.card}>
        <KindIcon type={sensor_type} size={32} dimmed />
        <Text bold numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <Text size="caption" tone="textSub" style={styles.lines}>
          {describeSensorConfig(config)}
        </Text>
      </ShadowBox>
      {/* Over the card, not in it: a screen reader finds no control inside a button. */}
      {hasSwitch(config) && (
        <View style={styles.corner}>
          <GuardedSwitch
            label={`${title}开关`}
            checked={status === OPEN || status === OPENING}
            loading={status === OPENING || status === CLOSING}
            disabled={on_time_control === 0 || !onSwitch}
            onSwitch={(on) => onSwitch?.(config, on)}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { margin: -space.m / 2, flexDirection: "row", flexWrap: "wrap" },
  cell: { width: "50%", padding: space.m / 2 },
  card: { flexGrow: 1, padding: space.l, gap: space.xs },
  title: { marginTop: space.s },
  lines: { lineHeight: Math.round(textSize.caption * 1.5) },
  corner: { position: "absolute", top: space.l, right: space.l + space.xs },
});
