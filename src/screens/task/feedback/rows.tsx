import { StyleSheet, View } from "react-native";
import { space, touch } from "@/common";
import { AnimatedInput, Block, Line, Text, userName } from "@/components";
import type { Appraisal } from "./finishForm";
import { StarRow } from "./stars";

/** A line of the form that only tells something. */
export function FeedbackRow({ text }: { text: string }) {
  return (
    <View style={styles.row}>
      <Text size="lead" bold>
        {text}
      </Text>
    </View>
  );
}

interface AppraisalBlockProps {
  title?: string;
  appraisal: Appraisal;
  onChange: (change: Partial<Appraisal>) => void;
}

/** The stars and the comment for one worker. */
export function AppraisalBlock({ title, appraisal, onChange }: AppraisalBlockProps) {
  const name = userName(appraisal);
  return (
    <Block title={title}>
      <FeedbackRow text={name} />
      <Line inset={16} />
      <StarRow label={`给${name}评分`} mark={appraisal.mark} onChange={(mark) => onChange({ mark })} />
      <Line inset={16} />
      <AnimatedInput
        multiline
        label={`对${name}的评价`}
        placeholder="请输入评价"
        value={appraisal.comment}
        onChangeText={(comment) => onChange({ comment })}
      />
    </Block>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: touch(48), paddingHorizontal: space.l, justifyContent: "center" },
});
