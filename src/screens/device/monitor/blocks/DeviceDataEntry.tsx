import type { ComponentProps } from "react";
import { navigate } from "@/common";
import { Section } from "@/components";
import type { DeviceRef } from "@/records";
import type { DataEntry } from "../contents";
import { DataEntries, DataEntryButton } from "../DataEntryButton";

interface DeviceDataEntryProps {
  device: DeviceRef;
  /** Missing until the device has loaded; the screens that show it stay shut for as long. */
  name: string | undefined;
  entries: readonly DataEntry[];
}

/** The ways to the data of a device that collects as a whole. */
export function DeviceDataEntry({ device: { device_id, device_type }, name, entries }: DeviceDataEntryProps) {
  const named = (route: "Statistics2" | "History") => ({
    disabled: name === undefined,
    onPress: () => navigate(route, { deviceInfo: { device_name: name, device_type, device_id } }),
  });
  const buttons: Record<DataEntry, ComponentProps<typeof DataEntryButton>> = {
    statistics: { title: "统计分析", icon: "IconStatistic2", ...named("Statistics2") },
    history: { title: "历史数据", icon: "IconHistoryData2", ...named("History") },
    temperatureSum: {
      title: "积温",
      icon: "IconACT",
      onPress: () => navigate("AnnualCumulativeTemperature", { device_id, device_type }),
    },
  };

  return (
    <Section title="设备数据">
      <DataEntries>
        {entries.map((entry) => (
          <DataEntryButton key={entry} {...buttons[entry]} />
        ))}
      </DataEntries>
    </Section>
  );
}
