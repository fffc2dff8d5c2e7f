import { ScrollView, StyleSheet, View } from "react-native";
import { navigate, rowsOf, safePaddingBottom, space, useLoad, useParams } from "@/common";
import { Button, DeviceStatCard, LoadState, Page } from "@/components";
import { fetchDeviceStat } from "./requests";

/** How many devices of each type a farm has, and how many of them are online. */
export function FarmDevices() {
  const { farmID, owner } = useParams("FarmDevices");
  const stat = useLoad(() => fetchDeviceStat(farmID), { query: farmID });
  const types = rowsOf(stat.data);

  const params = { farm_id: farmID, refreshDeviceStat: () => void stat.reload() };
  const toBindDevice = () => navigate("BindDeviceToFarm", params);

  return (
    <Page
      title="农场设备"
      footer={owner === 1 && <Button title="绑定设备到农场" icon="BtnAddStroke" onPress={toBindDevice} />}
    >
      <ScrollView>
        <LoadState load={stat} isEmpty={types.length === 0} empty="尚无设备绑定到此农场">
          <View style={styles.grid}>
            {types.map(({ device_type, online_count, device_count }) => (
              <DeviceStatCard
                key={device_type}
                type={device_type}
                online={online_count}
                total={device_count}
                onPress={() => navigate("FarmDeviceManager", { ...params, device_type })}
              />
            ))}
          </View>
        </LoadState>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: "row", flexWrap: "wrap", gap: space.m, margin: space.l, paddingBottom: safePaddingBottom },
});
