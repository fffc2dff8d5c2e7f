import { View } from "react-native";
import { radius, rem, space, themed, touch, type usePagedList } from "@/common";
import { Button, Line, PagedList, Press, RowArrow, Text } from "@/components";
import type { WarnTemplateRecord } from "@/records";

interface TemplateBoxProps {
  title: string;
  templates: ReturnType<typeof usePagedList<WarnTemplateRecord>>;
  titleOf: (template: WarnTemplateRecord) => string;
  onChoose: (template: WarnTemplateRecord) => void;
  onSkip: () => void;
}

/** The templates from which a new rule can start. It goes into a `Dialog`. */
export function TemplateBox({ title, templates, titleOf, onChoose, onSkip }: TemplateBoxProps) {
  const styles = useStyles();
  return (
    <View style={styles.box}>
      <Text role="heading" size="title" bold center style={styles.title}>
        {title}
      </Text>
      <Line />
      <View style={styles.list}>
        <PagedList
          list={templates}
          pull={false}
          empty="暂无模板"
          endText={null}
          renderItem={(template) => (
            <>
              <Press label={titleOf(template)} once onPress={() => onChoose(template)} style={styles.row}>
                <Text size="lead" numberOfLines={1} style={styles.name}>
                  {titleOf(template)}
                </Text>
                <RowArrow />
              </Press>
              <Line inset={16} />
            </>
          )}
        />
      </View>
      <Line />
      <Button title="跳过" onPress={onSkip} style={styles.skip} />
    </View>
  );
}

const useStyles = themed((color) => ({
  box: { width: rem(320), height: rem(430), flexShrink: 1, borderRadius: radius.l, backgroundColor: color.modal },
  title: { padding: space.l },
  list: { flex: 1 },
  row: { height: touch(50), flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.l },
  name: { flex: 1 },
  skip: { margin: space.l },
}));
