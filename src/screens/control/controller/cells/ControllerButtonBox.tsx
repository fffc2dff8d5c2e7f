import type { ReactNode } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { radius, space, themed } from "@/common";
import { OUT_OF_SIGHT, Picture, Press, type PressProps, ShadowBox, useCycle } from "@/components";
import type { ControllerButtonRecord } from "@/records";
import { CellName } from "./CellName";
import { CELL_HEIGHT, CELL_WIDTH } from "./cell";

const SENDING = "发送命令中";

interface ControllerButtonBoxProps extends Pick<PressProps, "onLongPress"> {
  configInfo: ControllerButtonRecord;
  /** The whole cell is one target for `onPress`; its control and its name do not react. */
  selectable?: boolean;
  selected?: boolean;
  /** A command is under way. */
  configing?: boolean;
  onPress?: () => unknown;
  onTitlePress?: () => unknown;
  /** The output's key or toggle. */
  children: ReactNode;
}

function markOf({ circle_config, fixed_time_config }: ControllerButtonRecord) {
  if (circle_config) return "ControllerPeriodSmall";
  return fixed_time_config ? "ControllerTimingSmall" : undefined;
}

/** The square card of a controller's output, with its name under it. */
export function ControllerButtonBox(props: ControllerButtonBoxProps) {
  const { configInfo, selectable, selected = false, configing = false, onPress, onTitlePress, onLongPress } = props;
  const styles = useStyles();
  const opacity = useCycle(1000, configing).interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0, 1] });
  const name = configInfo.alias_name ?? "";
  const label = configing ? `${name} ${SENDING}` : name;

  return (
    <View style={styles.cell}>
      <View {...(selectable && OUT_OF_SIGHT)} style={selectable && styles.inert}>
        <ShadowBox style={styles.card}>
          {(selected || configing) && <Animated.View style={[styles.highlight, { opacity }]} />}
          {props.children}
        </ShadowBox>
        <Press label={`设置${label}`} onPress={() => onTitlePress?.()} onLongPress={onLongPress}>
          {configing ? (
            <CellName name={SENDING} tone="textActive" />
          ) : (
            <CellName name={name} mark={markOf(configInfo)} />
          )}
        </Press>
      </View>
      {selectable && (
        <Press role="checkbox" label={label} aria-checked={selected} onPress={() => onPress?.()} style={styles.cover}>
          <Picture name={selected ? "BtnSel" : "BtnNotSel"} size={16} tint={selected ? "textActive" : "textTip"} />
        </Press>
      )}
    </View>
  );
}

const useStyles = themed((color) => ({
  cell: { width: CELL_WIDTH, height: CELL_HEIGHT },
  inert: { pointerEvents: "none" },
  card: { height: CELL_WIDTH, alignItems: "center", justifyContent: "center" },
  highlight: { ...StyleSheet.absoluteFill, borderRadius: radius.m, borderWidth: 2, borderColor: color.themeColor },
  cover: { ...StyleSheet.absoluteFill, alignItems: "flex-end", padding: space.xs + 2, borderRadius: radius.m },
}));
