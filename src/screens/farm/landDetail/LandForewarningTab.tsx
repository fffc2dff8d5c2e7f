import { ScrollView, StyleSheet, View } from "react-native";
import {
  fetchFarmWarnTemplates,
  navigate,
  read,
  request,
  rowsOf,
  safePaddingBottom,
  space,
  Utils,
  useLoad,
  write,
} from "@/common";
import { ForewarningCard, LoadState, SwitchArea } from "@/components";
import type { WarnTemplateRecord } from "@/records";
import { AddButton, type LandTabProps } from "./tab";

const fetchRule = (landID: string) => request("getLandForewarning", { path: [landID] });
const countUnread = (warn_id: string) => request("getUnreadLandWarnCount", { query: { warn_id } });
const switchRule = (id: string, on: boolean) => request(on ? "enableLandWarn" : "disableLandWarn", { path: [id] });

/** The one warning rule that a land can have. */
export function LandForewarningTab({ landBrief, owner, farmID }: LandTabProps) {
  const { land_parcel_id: landID, land_parcel_name: landName } = landBrief;
  const load = useLoad(() => fetchRule(landID), { query: landID, live: true });
  const rule = Utils.isEmpty(load.data) ? undefined : load.data;
  const editing = { landID, landName, farmID, callback: () => void load.reload() };

  const goAddForewarning = async () => {
    const add = (template?: WarnTemplateRecord) =>
      navigate("AddLandForewarning", { ...editing, mode: "add", ...(template && { template }) });
    const templates = await read(fetchFarmWarnTemplates(farmID));
    if (templates && rowsOf(templates.data?.data_list).length > 0)
      navigate("WarnTemplateSelector", { farmID, callback: add });
    else add();
  };

  const onEnableChange = async (id: string, on: boolean) => {
    const saved = await write(switchRule(id, on));
    if (saved) load.update((before) => ({ ...before, able: Number(on) }));
    return saved;
  };

  return (
    <ScrollView>
      {rule ? (
        <View style={styles.card}>
          <SwitchArea places={[rule.id]}>
            <ForewarningCard
              rule={rule}
              countUnread={() => countUnread(rule.id)}
              onPress={() => navigate("AddLandForewarning", { ...editing, mode: "alter", warnInfo: rule })}
              onSwitch={(on) => onEnableChange(rule.id, on)}
            />
          </SwitchArea>
        </View>
      ) : (
        <>
          {!load.loading && !load.error && <AddButton title="添加预警" owner={owner} onPress={goAddForewarning} />}
          <LoadState load={load} icon="WarningEmpty" empty="此地块还没有预警" />
        </>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ card: { margin: space.l, marginTop: space.m, paddingBottom: safePaddingBottom } });
