import { Keyboard } from "react-native";
import { Constants, chooseOne, fetchUnits, rowsOf, toast, useLoad, useWhenLoaded } from "@/common";
import type { UnitRecord } from "@/records";

/** The press that offers the units of area on a wheel, and the units once they have come. */
export function useAreaUnits(onChoose: (unit: UnitRecord) => void, onFirstUse = true) {
  const load = useLoad(() => fetchUnits(Constants.AREA_UNIT_TYPE), { onFirstUse });
  const units = rowsOf(load.data);

  const chooseUnit = useWhenLoaded(load, () => {
    Keyboard.dismiss();
    if (units.length === 0) return toast("暂无单位信息");
    chooseOne(units, ({ name }) => name, null, onChoose);
  });

  return { units, chooseUnit };
}
