import { View } from "react-native";
import { confirmRemoval, radius, rem, showColorPicker, space, TOUCH, themed } from "@/common";
import { ActionRow, AnimatedInput, Block, BlockLink, Line, OnBlockCard, ShadowBox, Text } from "@/components";
import { NEW_STAGE, type StageForm } from "./growthForm";

/** The growth stages of the form, along a timeline. */
export function StageEditor({ stages, onChange }: { stages: StageForm[]; onChange: (stages: StageForm[]) => void }) {
  const styles = useStyles();
  const add = <BlockLink title="增加阶段" icon="BtnAddSquare" onPress={() => onChange([...stages, NEW_STAGE])} />;
  return (
    <Block title="生长阶段" titleTip="(可选)" subTitle={stages.length === 0 && add} bare>
      <View>
        {stages.length > 0 && <View style={styles.timeline} />}
        {stages.map((stage, index) => (
          <StageItem
            // biome-ignore lint/suspicious/noArrayIndexKey: a stage is its number, and its fields hold no text of their own
            key={index}
            number={index + 1}
            stage={stage}
            onChange={(fields) => onChange(stages.map((one, at) => (at === index ? { ...one, ...fields } : one)))}
            onDelete={() => onChange(stages.filter((_, at) => at !== index))}
          />
        ))}
        {stages.length > 0 && (
          <View style={styles.head}>
            <View style={styles.dot} />
            {add}
          </View>
        )}
      </View>
    </Block>
  );
}

interface StageItemProps {
  number: number;
  stage: StageForm;
  onChange: (fields: Partial<StageForm>) => void;
  onDelete: () => void;
}

function StageItem({ number, stage, onChange, onDelete }: StageItemProps) {
  const styles = useStyles();
  const title = `阶段${number}`;
  const askFirst = async () => (await confirmRemoval(`是否删除${title} ${stage.name}?`, "删除提示")) && onDelete();
  const chooseColor = () => showColorPicker({ initColor: stage.color }, (color) => onChange({ color }));

  return (
    <View>
      <View style={styles.head}>
        <View style={styles.dot} />
        <Text bold style={styles.title}>
          {title}
        </Text>
        <BlockLink kind="danger" title="删除" label={`删除${title}`} onPress={askFirst} />
      </View>
      <ShadowBox style={styles.fields}>
        <OnBlockCard value>
          <AnimatedInput
            label={`${title}名称`}
            placeholder="请输入名称"
            value={stage.name}
            onChangeText={(name) => onChange({ name })}
          />
          <Line inset={16} />
          <AnimatedInput
            label={`${title}持续天数`}
            placeholder="请输入持续天数"
            inputMode="numeric"
            right="天"
            value={stage.duration}
            onChangeText={(duration) => onChange({ duration })}
          />
          <Line inset={16} />
          <ActionRow
            title="颜色"
            label={`${title}颜色 ${stage.color || "标记颜色"}`}
            placeholder="标记颜色"
            value={stage.color && <View style={[styles.swatch, { backgroundColor: stage.color }]} />}
            onPress={chooseColor}
          />
        </OnBlockCard>
      </ShadowBox>
    </View>
  );
}

const DOT = 10;

const useStyles = themed((color) => ({
  timeline: {
    position: "absolute",
    top: TOUCH / 2,
    bottom: TOUCH / 2,
    left: space.xs + DOT / 2 - 1,
    width: 2,
    backgroundColor: color.themeTint,
  },
  head: { height: TOUCH, flexDirection: "row", alignItems: "center", gap: space.m, paddingHorizontal: space.xs },
  dot: { width: DOT, height: DOT, borderRadius: radius.full, backgroundColor: "#6BBF59" },
  title: { flex: 1 },
  fields: { marginLeft: space.xs + DOT + space.m, overflow: "hidden" },
  swatch: { width: rem(18), height: rem(18), borderRadius: radius.xs, borderWidth: 1, borderColor: color.hairline },
}));
