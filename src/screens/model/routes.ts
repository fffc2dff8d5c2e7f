import type { RouteTable } from "@/common";
import type { BarnDeviceRef, BarnRecord, GrowthAnalysisRecord } from "@/records";

interface Params {
  Tools: undefined;
  GrowthAnalysisList: undefined;
  GrowthAnalysis: { data: GrowthAnalysisRecord };
  GrowthAnalysisConfig: { initConfig?: GrowthAnalysisRecord } | undefined;
  TobaccoLandList: undefined;
  TobaccoModelAnalysis: { landID: string; life_cycle_id: string; transplanting_time?: number | null };
  TobaccoLandPhoto: { landID: string };
  BarnList: undefined;
  BarnMonitor: { baseInfo: BarnRecord };
  BarnEditor: { id?: string } | undefined;
  BarnDeviceSelect: { callback?: (devices: BarnDeviceRef[]) => void };
  BarnLog: { barnInfo: BarnRecord };
  BarnChart: {
    room_id: string;
    layer_id: string;
    layer_name: string;
    start_drying_time?: number | null;
    stop_drying_time?: number | null;
  };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const modelRoutes: RouteTable<Params> = {
  Tools: { kind: "tab", load: () => import("./Tools") },
  GrowthAnalysisList: { load: () => import("./growth/GrowthAnalysisList") },
  GrowthAnalysis: { id: (p) => p.data.id, load: () => import("./growth/report/GrowthAnalysis") },
  GrowthAnalysisConfig: { id: "each", load: () => import("./growth/config/GrowthAnalysisConfig") },
  TobaccoLandList: { load: () => import("./tobacco/TobaccoLandList") },
  TobaccoModelAnalysis: { id: (p) => p.landID, load: () => import("./tobacco/TobaccoModelAnalysis") },
  TobaccoLandPhoto: { id: (p) => p.landID, load: () => import("./tobacco/TobaccoLandPhoto") },
  BarnList: { load: () => import("./barn/list/BarnList") },
  BarnMonitor: { id: (p) => p.baseInfo.room_id, load: () => import("./barn/monitor/BarnMonitor") },
  BarnEditor: { id: "each", load: () => import("./barn/editor/BarnEditor") },
  BarnDeviceSelect: { id: "each", load: () => import("./barn/devices/BarnDeviceSelect") },
  BarnLog: { id: (p) => p.barnInfo.id ?? p.barnInfo.room_id, load: () => import("./barn/log/BarnLog") },
  BarnChart: { id: "each", load: () => import("./barn/chart/BarnChart") },
};
