import { NavButton, PopPage, type PopPageProps } from "@/components";

/** One step of the device picker: a sliding page with a way back, "重置" and "确定". */
export function PickerPage({ onReset, ...page }: Omit<PopPageProps, "right"> & { onReset: () => void }) {
  return <PopPage {...page} right={<NavButton label="重置" onPress={onReset} />} />;
}
