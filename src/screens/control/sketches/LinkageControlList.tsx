import { View } from "react-native";
import { Constants, radius, space, themed } from "@/common";
import { LinkageChain, ShadowBox, Text } from "@/components";
import { EditableList } from "./parts";

const NAME = "大棚联动1";

/** A sketch of the list of linkage controls. */
export function LinkageControlList() {
  const styles = useStyles();
  return (
    <EditableList title="联动控制" name={NAME} addText="添加联动">
      <ShadowBox style={styles.card}>
        <Text size="lead" bold>
          {NAME}
        </Text>
        <View style={styles.line}>
          <LinkageChain deviceCount={1} types={[Constants.WETNESS]} />
          <View style={styles.pill}>
            <Text size="caption" tone="textActive">
              日志
            </Text>
          </View>
        </View>
      </ShadowBox>
    </EditableList>
  );
}

const useStyles = themed((color) => ({
  card: { gap: space.s, padding: space.l },
  line: { flexDirection: "row", alignItems: "flex-end", justifyContent: "space-between" },
  pill: {
    paddingHorizontal: space.m,
    paddingVertical: space.xxs,
    borderWidth: 1,
    borderRadius: radius.full,
    borderColor: color.themeColor,
  },
}));
