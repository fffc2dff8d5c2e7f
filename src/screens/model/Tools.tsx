import { ScrollView, StyleSheet, View } from "react-native";
import { navigate, space } from "@/common";
import { Page, Picture, Press, ShadowBox, Text } from "@/components";

const GROUPS = [
  {
    title: "常用工具",
    tools: [
      { label: "生长分析", picture: "ToolGrowAnalysis", route: "GrowthAnalysisList" },
      { label: "面积测量", picture: "ToolLandAreaCalc", route: "AreaMeasure" },
    ],
  },
  {
    title: "专业工具",
    tools: [
      { label: "模型分析", picture: "ToolTobaccoModel", route: "TobaccoLandList" },
      { label: "烤房", picture: "ToolTobaccoBarn", route: "BarnList" },
    ],
  },
  { title: "资讯", tools: [{ label: "政策速递", picture: "ToolPolicy", route: "PolicyNews" }] },
] as const;

type Group = (typeof GROUPS)[number];

/** The fourth tab: the way to every tool. It loads nothing. */
export function Tools() {
  return (
    <Page title="工具箱" left={null}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.groups}>
        {GROUPS.map((group) => (
          <ToolGroup key={group.title} {...group} />
        ))}
      </ScrollView>
    </Page>
  );
}

function ToolGroup({ title, tools }: Group) {
  return (
    <ShadowBox style={styles.group}>
      <View style={styles.heading}>
        <Picture name="ItemIcon" size={14} />
        <Text role="heading" aria-level={3} tone="textSub">
          {title}
        </Text>
      </View>
      <View style={styles.entries}>
        {tools.map((tool) => (
          <ToolEntry key={tool.label} {...tool} />
        ))}
      </View>
    </ShadowBox>
  );
}

function ToolEntry({ label, picture, route }: Group["tools"][number]) {
  return (
    <Press label={label} onPress={() => navigate(route)} style={styles.entry}>
      <Picture name={picture} size={42} />
      <Text size="caption">{label}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  groups: { gap: space.m, padding: space.l },
  group: { paddingTop: space.l, paddingBottom: space.xs },
  heading: { flexDirection: "row", alignItems: "center", gap: space.s, paddingHorizontal: space.l },
  entries: { flexDirection: "row", flexWrap: "wrap" },
  entry: { width: "25%", alignItems: "center", gap: space.s, paddingVertical: space.m },
});
