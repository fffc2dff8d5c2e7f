import { ScrollView, StyleSheet, View } from "react-native";
import {
  navigate,
  rem,
  safePaddingBottom,
  silently,
  space,
  useAppEvent,
  useLoad,
  usePagedList,
  useParams,
  write,
} from "@/common";
import {
  Dialog,
  ForewarningCard,
  LoadState,
  NavButton,
  Page,
  Picture,
  SwitchArea,
  Text,
  useDialog,
} from "@/components";
import type { WarnTemplateRecord } from "@/records";
import type { WarnType } from "../rule";
import { TemplateBox } from "../TemplateBox";
import { countUnread, fetchDeviceRules, fetchOwnTemplates, type ListedRule, switchDeviceRule } from "./requests";

const POSTER_BAND = rem(282);

const templateTitle = ({ name, crop_sub_classify_name: crop }: WarnTemplateRecord) =>
  `${name || "未命名模板"}${crop ? `  (${crop})` : ""}`;

/** The forewarning rules of one device. */
export function DeviceForewarningList() {
  const { device_id, device_type } = useParams("DeviceForewarningList");
  const device = { device_id, device_type };
  const rules = useLoad(() => fetchDeviceRules(device), { query: device, live: true });
  const templates = usePagedList(fetchOwnTemplates, { keyOf: ({ id }) => id, onError: silently });
  const templateBox = useDialog();
  useAppEvent("refresh_device_forewarn_list", rules.reload);

  const startRule = (template: WarnTemplateRecord | null) =>
    navigate("AddDeviceForewarning", { ...device, warnType: 1, template });
  // Only instant rules have templates.
  const onWarnTypeSelected = (warnType: WarnType) =>
    warnType === 1 && templates.rows.length > 0
      ? templateBox.show()
      : navigate("AddDeviceForewarning", { ...device, warnType });

  const openLog = (initWarnId: string) => {
    const warnInfoList = rules.data?.map(({ name, id }) => ({ name, id }));
    navigate("DeviceForewarningLog", { ...device, warnInfoList, initWarnId });
  };

  const switchRule = async (rule: ListedRule, on: boolean) => {
    if (!(await write(switchDeviceRule(rule, on), { message: on ? "已启用" : "已停止" }))) return false;
    rules.update((list) => list.map((other) => (other.id === rule.id ? { ...other, able: Number(on) } : other)));
  };

  const none = (
    <Text size="lead" tone="textSub" center>
      空
    </Text>
  );

  return (
    <Page title="设备预警" right={<NavButton label="添加预警" icon="AddBtn" onPress={() => onWarnTypeSelected(1)} />}>
      <View style={styles.poster}>
        <Picture name="DeviceWarnPoster" size={[160, 201]} />
      </View>
      <ScrollView contentContainerStyle={styles.cards}>
        <SwitchArea places={(rules.data ?? []).map(({ id }) => id)}>
          <LoadState load={rules} empty={none} style={styles.state}>
            {rules.data?.map((rule) => (
              <ForewarningCard
                key={rule.id}
                rule={rule}
                dated
                countUnread={() => countUnread(device, rule.id)}
                onPress={() => navigate("AddDeviceForewarning", { ...device, warnType: 1, data: rule })}
                onLogPress={() => openLog(rule.id)}
                onSwitch={(on) => switchRule(rule, on)}
              />
            ))}
          </LoadState>
        </SwitchArea>
      </ScrollView>
      {/* The box stays open behind the editor: a template that does not fit sends the user back to choose another. */}
      <Dialog {...templateBox.frame} label="选择预警参考模板" closeOnMask>
        <TemplateBox
          title="选择预警参考模板"
          templates={templates}
          titleOf={templateTitle}
          onChoose={startRule}
          onSkip={() => templateBox.leave(() => startRule(null))}
        />
      </Dialog>
    </Page>
  );
}

const styles = StyleSheet.create({
  poster: {
    position: "absolute",
    top: 0,
    left: 0,
    right: 0,
    height: POSTER_BAND,
    alignItems: "center",
    justifyContent: "center",
  },
  cards: {
    gap: space.m,
    paddingTop: POSTER_BAND,
    paddingHorizontal: space.l,
    paddingBottom: space.l + safePaddingBottom,
  },
  state: { paddingTop: 0 },
});
