import { StyleSheet } from "react-native";
import { fetchDeviceGroups, navigate, rowsOf, space, useAppEvent, useFilter, useLoad } from "@/common";
import { DeviceStatCard, LoadState, RefreshScroll } from "@/components";
import type { DeviceTypeGroupRecord } from "@/records";
import { EVERYWHERE, FarmLandFilterBar } from "./FarmLandFilterBar";

/** The user's devices, counted by type, on all farms or on one farm or land. */
export function DeviceManager() {
  const filter = useFilter(EVERYWHERE);
  const typeList = useLoad(() => fetchDeviceGroups(filter.value), { query: filter });
  const groups = rowsOf(typeList.data);
  useAppEvent("refresh_device_manager", typeList.reload);
  const empty = filter.value.farm_id ? "这里还没有设备" : "还没有设备，点右上角的“+”添加";

  const goDeviceList = ({ device_type, id_list }: DeviceTypeGroupRecord) =>
    navigate("DeviceList", { data: { device_type, deviceIdList: id_list ?? [], ...filter.value } });

  return (
    <>
      <FarmLandFilterBar filter={filter} />
      <RefreshScroll onRefresh={typeList.refresh} contentContainerStyle={styles.grid}>
        {groups.map((group) => (
          <DeviceStatCard
            // The versions of a gateway are groups of one name and one type.
            key={[group.group_name, group.device_type, group.version].join("-")}
            type={group.device_type}
            version={group.version}
            name={group.group_name}
            total={group.total_count}
            online={group.online_count}
            onPress={() => goDeviceList(group)}
          />
        ))}
        <LoadState load={typeList} isEmpty={groups.length === 0} icon="BarnNoDeviceEmpty" empty={empty} />
      </RefreshScroll>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", gap: space.m, padding: space.l, paddingTop: space.xs },
});
