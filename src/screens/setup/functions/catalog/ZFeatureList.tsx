import { navigate, useNav, useParams } from "@/common";
import type { SensorCatalogRecord } from "@/records";
import { askZ1FunctionName } from "../naming";
import { hasForm, newZ1Function } from "../records";
import { CATALOG } from "../requests";
import { CatalogPage } from "./CatalogPage";

/** The first step of giving a Z1 unit its function, and the only one for an entry without a form. */
export function ZFeatureList() {
  const { callback } = useParams("ZFeatureList");
  const { close } = useNav();

  const onNext = (selSensor: SensorCatalogRecord) => {
    if (hasForm(selSensor)) return navigate("ZFeatureConfig", { mode: "ADD", selSensor, callback });
    askZ1FunctionName(selSensor, async (name) => (await callback(newZ1Function(selSensor, name))) !== false && close());
  };

  return <CatalogPage classID={CATALOG.z1} onNext={onNext} />;
}
