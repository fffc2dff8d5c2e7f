import { type BottomTabBarButtonProps, createBottomTabNavigator } from "@react-navigation/bottom-tabs";
import { useNavigationState } from "@react-navigation/native";
import { type ReactNode, useState } from "react";
import { safePaddingBottom, touch } from "@/common/layout";
import { hasAuth } from "@/common/rights";
import { themed } from "@/common/theme";
import { Press } from "@/components/base/Press";
import { KeptPane } from "@/components/frame/KeptPane";
import { TabBarIcon } from "@/components/frame/TabBarIcon";
import { store, type TabName, useAppSelector } from "@/store";
import { RouteScreen } from "./RouteScreen";
import { ScreenGuard } from "./ScreenGuard";

const Tab = createBottomTabNavigator();

/** In the order of the bar. The bar shows pictures only; the words are for screen readers. */
const LABELS: Record<TabName, string> = {
  TabHome: "首页",
  Discovery: "地图",
  TabDevice: "设备",
  Tools: "工具",
  HardwareTest: "测试",
};

/** The bottom tabs, the first card of a signed-in user. */
export function Tabs() {
  const styles = useStyles();
  const isTester = useAppSelector(() => hasAuth(["ROLE_HARDWARE_"]));
  // Read once: a later change is meant for the next start.
  const [wanted] = useState(() => store.getState().common.initTabKey);
  const tabs = Object.entries(LABELS).filter(([name]) => isTester || name !== "HardwareTest");

  return (
    <Tab.Navigator
      initialRouteName={tabs.some(([name]) => name === wanted) ? wanted : "TabHome"}
      backBehavior="none"
      screenLayout={({ route, children }) => <TabPane name={route.name}>{children}</TabPane>}
      screenOptions={{
        headerShown: false,
        tabBarShowLabel: false,
        tabBarStyle: styles.bar,
        tabBarIconStyle: styles.icon,
      }}
    >
      {tabs.map(([name, label]) => (
        <Tab.Screen
          key={name}
          name={name}
          component={RouteScreen}
          options={{
            tabBarButton: (props) => <TabButton {...props} label={label} />,
            tabBarIcon: ({ focused }) => <TabBarIcon routeName={name} focused={focused} />,
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

/** In the browser the framework only lays the chosen tab over the others, and the tab key would still reach them. */
function TabPane({ name, children }: { name: string; children: ReactNode }) {
  const chosen = useNavigationState(({ routes, index }) => routes[index]?.name === name);
  return (
    <KeptPane shown={chosen} style={useStyles().pane}>
      <ScreenGuard>{children}</ScreenGuard>
    </KeptPane>
  );
}

/** The framework's own button is a link in the browser, to an address that the app does not have. */
function TabButton({ label, role, style, onPress, children, ...rest }: BottomTabBarButtonProps & { label: string }) {
  return (
    <Press label={label} role={role} aria-selected={rest["aria-selected"]} style={style} onPress={onPress}>
      {children}
    </Press>
  );
}

const useStyles = themed((color) => ({
  bar: { height: touch(50) + safePaddingBottom, backgroundColor: color.nav, borderTopWidth: 0 },
  icon: { flex: 1 },
  pane: { flex: 1 },
}));
