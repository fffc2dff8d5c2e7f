import { useState } from "react";
import { clamp } from "@/common/utils/numbers";
import { SheetHead } from "../overlays/SheetHead";
import { Wheel, WheelRow } from "./Wheel";

export type WheelColumns = readonly (readonly string[])[];

interface WheelChoiceProps {
  list: WheelColumns;
  /** A missing start, or one outside its column, becomes the nearest item. */
  initIndex?: readonly number[] | null;
  onCancel: () => void;
  onConfirm: (indexes: number[]) => void;
}

/** The content of a wheel sheet: the head row over one wheel for each column. */
export function WheelChoice({ list, initIndex, onCancel, onConfirm }: WheelChoiceProps) {
  const [indexes, setIndexes] = useState(() =>
    list.map((items, column) => clamp(initIndex?.[column] || 0, 0, items.length - 1)),
  );
  const turn = (column: number, index: number) =>
    setIndexes((chosen) => chosen.map((old, other) => (other === column ? index : old)));

  return (
    <>
      <SheetHead
        onCancel={onCancel}
        onConfirm={() => onConfirm(indexes)}
        disabled={list.some((items) => items.length === 0)}
      />
      <WheelRow>
        {list.map((items, column) => {
          const label = list.length > 1 ? `第${column + 1}列` : "选项";
          return (
            <Wheel
              key={label}
              label={label}
              items={items}
              index={indexes[column] ?? 0}
              onChange={(index) => turn(column, index)}
            />
          );
        })}
      </WheelRow>
    </>
  );
}
