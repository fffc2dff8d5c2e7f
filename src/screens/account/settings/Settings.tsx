import { StyleSheet, View } from "react-native";
import {
  changeAppTheme,
  clearMapCache,
  message,
  navigate,
  showActionSheet,
  space,
  Theme,
  toSettingsPage,
  WidgetSharedDataManager,
  withLoading,
} from "@/common";
import { ActionRow, Page, RowGroup } from "@/components";
import { systemScheme } from "@/platform/appearance";
import { saveThemeConfig, store, useAppSelector } from "@/store";
import { SocketRow } from "./SocketRow";

const THEMES = [
  { title: "跟随系统", config: Theme.userConfig.FOLLOW_SYSTEM, mode: undefined },
  { title: "深色模式", config: Theme.userConfig.DARK, mode: Theme.mode.DARK },
  { title: "浅色模式", config: Theme.userConfig.LIGHT, mode: Theme.mode.LIGHT },
] as const;

function showThemeOptions() {
  showActionSheet(THEMES, { title: "取消" }, (_, { config, mode }) => {
    store.dispatch(saveThemeConfig(config));
    changeAppTheme(mode ?? systemScheme());
  });
}

const clearCache = async () => message((await clearMapCache()) ? "清除成功!" : "清除失败!");

const widgetSync = () =>
  WidgetSharedDataManager.hasWidget
    ? withLoading(WidgetSharedDataManager.widgetSync())
    : message("请在手机应用中使用Widget");

export function Settings() {
  const userConfig = useAppSelector((state) => state.theme.userConfig);
  const theme = THEMES.find(({ config }) => config === userConfig);

  const rows = [
    { title: "订阅设置", onPress: () => navigate("SubscribeSetting") },
    { title: "权限", onPress: toSettingsPage },
    { title: "主题", value: theme?.title, onPress: showThemeOptions },
    { title: "清除缓存", onPress: clearCache },
    { title: "同步数据到Widget", onPress: widgetSync },
  ];

  return (
    <Page title="设置" scroll padded>
      <View style={styles.rows}>
        {rows.map((row) => (
          <RowGroup key={row.title}>
            <ActionRow {...row} />
          </RowGroup>
        ))}
        <RowGroup>
          <SocketRow />
        </RowGroup>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ rows: { gap: space.m } });
