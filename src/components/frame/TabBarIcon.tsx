import { View } from "react-native";
import { themed } from "@/common/theme";
import { Picture } from "../base/Picture";
import { Text } from "../base/Text";

const PICTURES: Partial<Record<string, "TabHome" | "TabDiscovery" | "TabIot" | "TabTool" | "TabHardware">> = {
  TabHome: "TabHome",
  Discovery: "TabDiscovery",
  TabDevice: "TabIot",
  Tools: "TabTool",
  HardwareTest: "TabHardware",
};

interface TabBarIconProps {
  routeName: string;
  focused?: boolean;
  badgeCount?: number;
}

/** The picture of one bottom tab, with the count of what is new in it. */
export function TabBarIcon({ routeName, focused, badgeCount = 0 }: TabBarIconProps) {
  const styles = useStyles();
  const picture = PICTURES[routeName];
  if (!picture) return null;
  return (
    <View>
      <Picture name={focused ? `${picture}Active` : picture} size={24} />
      {badgeCount > 0 && (
        <View style={styles.badge}>
          <Text size="caption" bold tone="onColor" numberOfLines={1}>
            {badgeCount > 99 ? "99+" : badgeCount}
          </Text>
        </View>
      )}
    </View>
  );
}

const useStyles = themed((color) => ({
  badge: {
    position: "absolute",
    top: -4,
    right: -8,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: color.badge,
  },
}));
