import { useMemo } from "react";
import { Constants, navigate, rowsOf } from "@/common";
import { useAppSelector } from "@/store";
import type { CardProps } from "../card";
import { ChartCard } from "./ChartCard";
import { namedTypes, ring } from "./charts";
import { useFarmStat } from "./useFarmStat";

const { CHART_TYPE, CHART_NAME_ZN } = Constants;

const CROPS = CHART_NAME_ZN[CHART_TYPE.CROP_TYPE_STAT] ?? "";
const INPUTS = CHART_NAME_ZN[CHART_TYPE.INPUTS_STAT] ?? "";
const DEVICES = CHART_NAME_ZN[CHART_TYPE.DEVICE_TYPE_STAT] ?? "";
const EMPLOYEES = CHART_NAME_ZN[CHART_TYPE.EMPLOYEE_COUNT_STAT] ?? "";

export function CropClassStat(card: CardProps) {
  const load = useFarmStat(card, "getCropClassStat");
  const spec = useMemo(() => {
    const classes = rowsOf(load.data?.crop_amount_by_group);
    const counted = classes.map((row) => [row.crop_main_classify_name, row.crop_amount] as const);
    return ring(CROPS, counted);
  }, [load.data]);
  return <ChartCard title={CROPS} load={load} spec={spec} />;
}

export function InputsStat(card: CardProps) {
  const load = useFarmStat(card, "getInputsStat");
  const spec = useMemo(() => {
    const counted = rowsOf(load.data).map((row) => [row.classify_name, row.inputs_amount] as const);
    return ring(INPUTS, counted);
  }, [load.data]);
  return <ChartCard title={INPUTS} load={load} spec={spec} />;
}

/** A slice and its label open the farm's devices of that type. */
export function DeviceTypeStat(card: CardProps) {
  const load = useFarmStat(card, "getDeviceStatOfFarm");
  const typeNames = useAppSelector((state) => state.deviceTypeMap);
  // biome-ignore lint/correctness/useExhaustiveDependencies: at a first start the names may come after the counts
  const chartData = useMemo(() => namedTypes(load.data), [load.data, typeNames]);
  const spec = useMemo(() => {
    const counted = chartData.map((row) => [row.type_name, row.device_count] as const);
    return ring(DEVICES, counted, "台");
  }, [chartData]);

  const openType = (index: number) => {
    const selData = chartData[index];
    if (selData) navigate("DeviceTypeStatList", { chartData, selData, farmID: card.farmID });
  };
  return <ChartCard title={DEVICES} load={load} spec={spec} onTap={openType} />;
}

export function EmployeeCountStat(card: CardProps) {
  const load = useFarmStat(card, "getEmployeeCountStat");
  const { men, women } = load.data ?? {};
  const spec = useMemo(() => ring(EMPLOYEES, Object.entries({ 男员工: men, 女员工: women }), "人"), [men, women]);
  return <ChartCard title={EMPLOYEES} load={load} spec={load.error ? undefined : spec} />;
}
