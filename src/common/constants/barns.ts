/** The curing phases of a tobacco barn; hours count from the start of drying. */
export const BAKE = {
  PHASE_1: 1,
  PHASE_2: 2,
  PHASE_3: 3,
  PHASE_LIST: [1, 2, 3],
  PHASE_INFO: {
    1: { name: "变黄阶段", color: "#FFC936", minHour: 0, maxHour: 66 },
    2: { name: "定色阶段", color: "#FF7824", minHour: 66, maxHour: 148 },
    3: { name: "干筋阶段", color: "#7E1E0D", minHour: 148, maxHour: 188 },
  },
} as const;

export type BakePhase = (typeof BAKE.PHASE_LIST)[number];
