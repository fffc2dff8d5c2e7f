import { Keyboard } from "react-native";
import { Constants, chooseOne, fetchUnits, toast, Utils, useLoad, useWhenLoaded } from "@/common";
import type { UnitRecord } from "@/records";

/** The units of area, and the press that offers them on a wheel. */
export function useAreaUnits(onChoose: (unit: UnitRecord) => void) {
  const load = useLoad(() => fetchUnits(Constants.AREA_UNIT_TYPE));
  const units = Utils.rowsOf(load.data);

  const chooseUnit = useWhenLoaded(load, () => {
    Keyboard.dismiss();
    if (units.length === 0) return toast("暂无单位信息");
    chooseOne(units, ({ name }) => name, null, onChoose);
  });

  return { units, chooseUnit };
}
