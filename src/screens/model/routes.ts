import type { RouteTable } from "@/common";
import type { BarnDeviceRef, BarnRecord, GrowthAnalysisRecord } from "@/records";

interface Params {
  Tools: undefined;
  GrowthAnalysisList: undefined;
  GrowthAnalysis: { data: GrowthAnalysisRecord };
  GrowthAnalysisConfig: { initConfig?: GrowthAnalysisRecord } | undefined;
  TobaccoLandList: undefined;
  TobaccoModelAnalysis: { landID: string; life_cycle_id: string; transplanting_time?: number };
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
    start_drying_time: number;
    stop_drying_time?: number;
  };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const modelRoutes: RouteTable<Params> = {
  Tools: { kind: "tab", load: () => import("./Tools") },
  GrowthAnalysisList: {},
  GrowthAnalysis: { id: (p) => p.data.id },
  GrowthAnalysisConfig: { id: "each" },
  TobaccoLandList: {},
  TobaccoModelAnalysis: { id: (p) => p.landID },
  TobaccoLandPhoto: { id: (p) => p.landID },
  BarnList: {},
  BarnMonitor: { id: (p) => p.baseInfo.room_id },
  BarnEditor: { id: "each" },
  BarnDeviceSelect: { id: "each" },
  BarnLog: { id: (p) => p.barnInfo.id },
  BarnChart: { id: "each" },
};
