import { navigate, useParams } from "@/common";
import { CATALOG } from "../requests";
import { arrangeCatalog, fits } from "../slots";
import { CatalogPage } from "./CatalogPage";

/** The first step of adding a function to a node: only what still fits can be chosen. */
export function NodeFeatureList() {
  const { spare, deviceInfo, allConfigList, callback } = useParams("NodeFeatureList");
  return (
    <CatalogPage
      classID={CATALOG.node}
      arrange={(catalog) => arrangeCatalog(catalog, spare)}
      isSelectable={(entry) => fits(entry, spare)}
      onNext={(selSensor) =>
        navigate("NodeFeatureConfig", { mode: "ADD", deviceInfo, selSensor, allConfigList, callback })
      }
    />
  );
}
