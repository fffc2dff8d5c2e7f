import { useState } from "react";
import { View } from "react-native";
import { radius, rem, space, TOUCH } from "@/common/layout";
import { useParams } from "@/common/navigation";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { PopView } from "../overlays/PopView";
import { SheetHead } from "../overlays/SheetHead";
import { useOverlay } from "../overlays/useOverlay";
import { ChannelSlider } from "./ChannelSlider";
import { channelOf, DEFAULT_COLOR, isColorText, PRESET_COLORS } from "./colors";

const CHANNELS = [
  { channel: 0, letter: "R:", label: "红" },
  { channel: 1, letter: "G:", label: "绿" },
  { channel: 2, letter: "B:", label: "蓝" },
] as const;

export function ColorPicker() {
  const { initColor, callback } = useParams("ColorPicker");
  const { frame, leave, answer } = useOverlay();
  const styles = useStyles();
  const [color, setColor] = useState(isColorText(initColor) ? initColor : DEFAULT_COLOR);

  return (
    <PopView {...frame} label="选择颜色">
      <SheetHead onCancel={leave} onConfirm={() => answer(() => callback?.(color))} />
      <View style={styles.body}>
        <View style={styles.row}>
          <Text style={styles.caption}>当前选择:</Text>
          <View style={styles.place} role="img" aria-label={color}>
            <View style={[styles.swatch, { backgroundColor: color }]} />
          </View>
        </View>
        <Text>常用颜色:</Text>
        <View style={styles.presets}>
          {PRESET_COLORS.map(({ name, value }) => (
            <Press key={value} label={name} style={styles.place} onPress={() => setColor(value)}>
              <View
                style={[styles.swatch, { backgroundColor: value }, value === color.toUpperCase() && styles.chosen]}
              />
            </Press>
          ))}
        </View>
        <Text style={styles.custom}>自定义：</Text>
        {CHANNELS.map(({ channel, letter, label }) => (
          <View key={channel} style={styles.row}>
            <Text tone="textSub" style={styles.caption}>{`${letter} (${channelOf(color, channel)})`}</Text>
            <ChannelSlider label={label} color={color} channel={channel} onChange={setColor} />
          </View>
        ))}
      </View>
    </PopView>
  );
}

const useStyles = themed((color) => ({
  body: { paddingHorizontal: space.l, paddingVertical: space.s },
  row: { flexDirection: "row", alignItems: "center" },
  presets: { flexDirection: "row", justifyContent: "space-between", marginHorizontal: -space.s },
  caption: { width: rem(70) },
  custom: { marginTop: space.m },
  place: { width: TOUCH, height: TOUCH, alignItems: "center", justifyContent: "center" },
  swatch: { width: rem(26), height: rem(26), borderRadius: radius.s },
  chosen: { boxShadow: `0 0 0 2px ${color.modal}, 0 0 0 4px ${color.textSub}` },
}));
