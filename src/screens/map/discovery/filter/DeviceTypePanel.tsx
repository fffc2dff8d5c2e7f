import { useState } from "react";
import type { useDialog } from "@/components";
import { useAppSelector } from "@/store";
import { FilterOptionGroup, FilterOptionRow, FilterSheet } from "./FilterSheet";
import { ALL, deviceTypeOptions } from "./filter";

interface DeviceTypePanelProps {
  dialog: ReturnType<typeof useDialog<void>>;
  /** Read once: from then on the mark changes only inside the panel. */
  initialType: number | null;
  onConfirm: (type: number | null) => void;
}

export function DeviceTypePanel({ dialog, initialType, onConfirm }: DeviceTypePanelProps) {
  const dictionary = useAppSelector((state) => state.deviceTypeMap);
  const [marked, setMarked] = useState(initialType);

  return (
    <FilterSheet
      frame={dialog.frame}
      title="设备类型"
      cancelText="返回"
      onCancel={dialog.leave}
      onReset={() => setMarked(ALL)}
      onConfirm={() => dialog.answer(() => onConfirm(marked))}
    >
      <FilterOptionGroup title="选择设备">
        {deviceTypeOptions(dictionary).map(({ type, name }) => (
          <FilterOptionRow key={type} title={name} checked={type === marked} onPress={() => setMarked(type)} />
        ))}
      </FilterOptionGroup>
    </FilterSheet>
  );
}
