import type { RouteTable } from "@/common";
import type {
  BoardRecord,
  DevicePickRecord,
  DeviceWarningCountRecord,
  FarmDeviceStatRecord,
  LandStatRecord,
  LandWarningCountRecord,
  NewChartRecord,
  WeatherDailyRecord,
  WeatherHourlyRecord,
} from "@/records";

type ChartFlow = { fromPage: "TabHome" | "BoardEditor"; callback: (chart: NewChartRecord) => void };

interface Params {
  /** Whoever changes a board sets `boardListSN` to the time, and the tab loads the boards again. */
  TabHome: { boardListSN?: number } | undefined;
  BoardManager: undefined;
  BoardEditor: { mode: "CREATE" | "EDIT"; boardInfo?: BoardRecord; callback?: () => void };
  ChartTypeSelect: ChartFlow & { addedChartSet: ReadonlySet<number> };
  ChartConfig: ChartFlow & { type: number };
  DeviceFilter: { initSelDeviceInfo?: DevicePickRecord; callback?: (pick: DevicePickRecord) => void };
  DailyWeatherDetail: { dailyForecast: WeatherDailyRecord[]; selDate: string };
  HourlyWeatherDetail: { hourlyForecast: WeatherHourlyRecord[]; selDate: string };
  FarmWarning: { farmID: string };
  WarnStatDetail:
    | { type: "land"; landList: LandWarningCountRecord[]; selIndex: number }
    | { type: "device"; deviceList: DeviceWarningCountRecord[]; selIndex: number };
  LandStatList: { type: 1 | 2 | 3; stat: LandStatRecord; farmID: string };
  DeviceTypeStatList: {
    chartData: (FarmDeviceStatRecord & { type_name: string })[];
    selData: Pick<FarmDeviceStatRecord, "device_type">;
    farmID: string;
  };
  TraceVisitStatDetail: { farmID: string };
  FarmShareStatDetail: { farmID: string };
  FarmVisitStatDetail: { farmID: string };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

const dailyCounts = () => import("./dailyCounts/DailyCountDetail");

export const homeRoutes: RouteTable<Params> = {
  TabHome: { kind: "tab", id: "one", load: () => import("./TabHome") },
  BoardManager: { load: () => import("./manage/BoardManager") },
  BoardEditor: { id: "each", load: () => import("./manage/BoardEditor") },
  ChartTypeSelect: { id: "each", load: () => import("./addChart/ChartTypeSelect") },
  ChartConfig: { id: "each", load: () => import("./addChart/ChartConfig") },
  DeviceFilter: { kind: "overlay", id: "each", load: () => import("./devicePicker/DeviceFilter") },
  DailyWeatherDetail: { id: (p) => p.selDate, load: () => import("./weather/DailyWeatherDetail") },
  HourlyWeatherDetail: { id: (p) => p.selDate, load: () => import("./weather/HourlyWeatherDetail") },
  FarmWarning: { id: (p) => p.farmID, load: () => import("./warnings/FarmWarning") },
  WarnStatDetail: { id: "each", load: () => import("./warnings/WarnStatDetail") },
  LandStatList: { id: (p) => p.farmID, load: () => import("./lands/LandStatList") },
  DeviceTypeStatList: { id: (p) => p.farmID, load: () => import("./devicesOfType/DeviceTypeStatList") },
  TraceVisitStatDetail: { id: (p) => p.farmID, load: dailyCounts },
  FarmShareStatDetail: { id: (p) => p.farmID, load: dailyCounts },
  FarmVisitStatDetail: { id: (p) => p.farmID, load: dailyCounts },
};
