import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import type { PictureKey } from "@/assets";
import { rem, showActionSheet, space, Utils } from "@/common";
import { Block, Calendar, Dialog, Input, Picture, Press, ROW_LAYOUT, RowArrow, Text, useDialog } from "@/components";
import type { WarnTimeSetting } from "@/records";
import { EVERY_DAY } from "../../rule";

const dayText = (seconds: number) => Utils.formatDate(new Date(seconds * 1000)).dateStr;
const secondsOf = (milliseconds: number) => Math.floor(milliseconds / 1000);

function storedDaysText({ effect_day_setting }: WarnTimeSetting) {
  const { effect_start_day, effect_end_day } = effect_day_setting ?? EVERY_DAY;
  return effect_start_day && effect_end_day ? `${dayText(effect_start_day)} - ${dayText(effect_end_day)}` : "每天";
}

interface DateRowProps {
  /** Nothing for a new rule. */
  stored?: WarnTimeSetting;
  offersEveryDay: boolean;
  onChange: (days: typeof EVERY_DAY) => void;
}

/** The days on which a rule holds. */
export function DateRow({ stored, offersEveryDay, onChange }: DateRowProps) {
  const [text, setText] = useState(stored ? storedDaysText(stored) : "请选择");
  const calendar = useDialog();

  const takeDays = (first?: Date, last?: Date) => {
    if (!first || !last) return;
    const effect_start_day = secondsOf(first.getTime());
    const effect_end_day = secondsOf(new Date(last).setHours(23, 59, 59));
    setText([...new Set([effect_start_day, effect_end_day].map(dayText))].join(" - "));
    onChange({ effect_start_day, effect_end_day });
  };

  const choose = () => {
    if (!offersEveryDay) return calendar.show();
    showActionSheet([{ title: "永久" }, { title: "自定义" }], { title: "取消" }, (_, { title }) => {
      if (title === "自定义") return calendar.show();
      setText("每天");
      onChange(EVERY_DAY);
    });
  };

  return (
    <Block>
      <Press label={`生效日期 ${text}`} onPress={choose}>
        <IconRow icon="ForewarningDate" title="生效日期" accessory={<RowArrow />}>
          <Text size="lead" tone="textSub">
            {text}
          </Text>
        </IconRow>
      </Press>
      <Dialog {...calendar.frame} label="生效日期">
        <Calendar key={calendar.turn} close={calendar.leave} onConfirm={takeDays} />
      </Dialog>
    </Block>
  );
}

/** What to do when the rule warns. */
export function DescriptionRow({ value, onChange }: { value: string; onChange: (text: string) => void }) {
  return (
    <Block>
      <IconRow icon="ForewarningAction" title="预警应对">
        <Input
          label="预警应对"
          placeholder="描述预警应对工作（最多100字）"
          multiline
          maxLength={100}
          value={value}
          onChangeText={onChange}
          style={styles.description}
        />
      </IconRow>
    </Block>
  );
}

interface IconRowProps {
  icon: PictureKey;
  title: string;
  accessory?: ReactNode;
  children: ReactNode;
}

function IconRow({ icon, title, accessory, children }: IconRowProps) {
  return (
    <View style={styles.row}>
      <Picture name={icon} size={20} tint="textSub" style={styles.icon} />
      <View style={styles.content}>
        <Text bold>{title}</Text>
        {children}
      </View>
      {accessory}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { ...ROW_LAYOUT, paddingVertical: space.m },
  icon: { alignSelf: "flex-start" },
  content: { flex: 1, gap: space.xs },
  description: { height: rem(64), textAlignVertical: "top" },
});
