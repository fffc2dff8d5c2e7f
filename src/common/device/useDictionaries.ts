import { useAppSelector } from "@/store";

/** Re-renders when the server's names and units arrive: at a first start they may come after the data. */
export function useDictionaries(): void {
  useAppSelector((state) => state.collectDataType);
  useAppSelector((state) => state.deviceTypeMap);
}
