import { NavButton, Page } from "@/components";
import { doNothing } from "./parts";

/** A sketch of a region's devices: so far only its bar. */
export function IntelligenceRegionDevice() {
  return <Page title="xx区设备" right={<NavButton label="添加设备" icon="AddBtn" onPress={doNothing} />} />;
}
