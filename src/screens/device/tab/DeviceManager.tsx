import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { fetchDeviceGroups, navigate, rem, space, Utils, useAppEvent, useDictionaries, useLoad } from "@/common";
import { DeviceStatCard, EmptyTip, LoadFailed, RefreshScroll, Spinner } from "@/components";
import type { DeviceTypeGroupRecord } from "@/records";
import { EVERYWHERE, type FarmLandFilter, FarmLandFilterBar } from "./FarmLandFilterBar";

/** The user's devices, counted by type, on all farms or on one farm or land. */
export function DeviceManager() {
  const [filter, setFilter] = useState(EVERYWHERE);
  const typeList = useLoad(() => fetchDeviceGroups(filter), {
    query: filter,
  });
  const groups = Utils.rowsOf(typeList.data);
  useAppEvent("refresh_device_manager", typeList.reload);
  useDictionaries();

  const onFilterChange = (chosen: FarmLandFilter) => {
    if (chosen.farm_id === filter.farm_id && chosen.land_id === filter.land_id) void typeList.reload();
    else setFilter(chosen);
  };

  const goDeviceList = ({ device_type, id_list }: DeviceTypeGroupRecord) =>
    navigate("DeviceList", { data: { device_type, deviceIdList: id_list ?? [], ...filter } });

  const placeholder = () => {
    if (typeList.loading && !typeList.refreshing) return <Spinner size="large" />;
    return typeList.error ? (
      <LoadFailed onRetry={typeList.reload} />
    ) : (
      <EmptyTip icon="BarnNoDeviceEmpty" subTip="暂无设备" />
    );
  };

  return (
    <>
      <FarmLandFilterBar filter={filter} onFilterChange={onFilterChange} />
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
        {groups.length === 0 && <View style={styles.placeholder}>{placeholder()}</View>}
      </RefreshScroll>
    </>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", gap: space.m, padding: space.l, paddingTop: space.xs },
  placeholder: { width: "100%", paddingTop: rem(72) },
});
