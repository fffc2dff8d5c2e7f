import { useMemo } from "react";
import { type Load, navigate } from "@/common";
import { deviceName, useAwaited } from "@/components";
import type { DeviceWarningCountRecord, LandWarningCountRecord } from "@/records";
import type { CardProps } from "../card";
import { ChartCard } from "./ChartCard";
import { heightOfBars, rankedByWarnings, todaysSpan, warningBars } from "./charts";
import { useFarmStat } from "./useFarmStat";

/** What tells the lands' warnings from the devices'. */
interface WarningStat<Row> {
  title: string;
  nameOf(row: Row): string | null | undefined;
  openLog(rows: Row[], selIndex: number): void;
}

const LANDS: WarningStat<LandWarningCountRecord> = {
  title: "地块预警次数统计",
  nameOf: (land) => land.land_parcel_name,
  openLog: (landList, selIndex) => navigate("WarnStatDetail", { type: "land", landList, selIndex }),
};

const DEVICES: WarningStat<DeviceWarningCountRecord> = {
  title: "设备预警次数统计",
  nameOf: deviceName,
  openLog: (deviceList, selIndex) => navigate("WarnStatDetail", { type: "device", deviceList, selIndex }),
};

export function LandWarningStat(card: CardProps) {
  const load = useFarmStat(card, "getLandWarningStat", todaysSpan);
  return <WarningCard stat={LANDS} load={load} />;
}

export function DeviceWarningStat(card: CardProps) {
  const load = useFarmStat(card, "getDeviceWarningStat", todaysSpan);
  return <WarningCard stat={DEVICES} load={load} />;
}

interface WarningCardProps<Row> {
  stat: WarningStat<Row>;
  load: Load<Row[]>;
}

/** Today's warnings as lying bars, each of which opens its log. How high it is, only its rows tell. */
function WarningCard<Row extends { happen_count?: number | null }>({ stat, load }: WarningCardProps<Row>) {
  const rows = useMemo(() => rankedByWarnings(load.data), [load.data]);
  useAwaited(load.loading && rows.length === 0);
  const spec = useMemo(() => {
    const counted = rows.map((row) => [stat.nameOf(row), row.happen_count] as const);
    return warningBars(stat.title, counted);
  }, [stat, rows]);

  return (
    <ChartCard
      title={stat.title}
      subTitle="(24小时内)"
      load={load}
      spec={spec}
      height={heightOfBars(rows.length)}
      onTap={(index) => stat.openLog(rows, index)}
    />
  );
}
