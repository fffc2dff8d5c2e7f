import { useState } from "react";
import { PopView, SheetHead, type useDialog, Wheel, WheelRow } from "@/components";

const TITLE = "设置持续时间";
const LONGEST = 24 * 3600 - 1;

const wheel = (label: string, unit: string, count: number, seconds: number) => ({
  label,
  seconds,
  items: Array.from({ length: count }, (_, value) => `${value}${unit}`),
});
const WHEELS = [wheel("小时", "时", 24, 3600), wheel("分钟", "分", 60, 60), wheel("秒", "秒", 60, 1)];

interface DurationProps {
  sheet: ReturnType<typeof useDialog<void>>;
  /** In seconds. One of a day or more stands at the wheels' end. */
  duration: number;
  onConfirm: (duration: number) => void;
}

/** A sheet that asks for hours, minutes and seconds. */
export function LinkageDurationPicker(props: DurationProps) {
  return (
    <PopView {...props.sheet.frame} label={TITLE}>
      <DurationWheels key={props.sheet.turn} {...props} />
    </PopView>
  );
}

function DurationWheels({ sheet, duration, onConfirm }: DurationProps) {
  const [total, setTotal] = useState(Math.min(Math.round(duration), LONGEST));
  return (
    <>
      <SheetHead title={TITLE} onCancel={sheet.leave} onConfirm={() => sheet.answer(() => onConfirm(total))} />
      <WheelRow>
        {WHEELS.map(({ label, items, seconds }) => {
          const indexIn = (whole: number) => Math.floor(whole / seconds) % items.length;
          const turnTo = (index: number) => setTotal((before) => before + (index - indexIn(before)) * seconds);
          return <Wheel key={label} label={label} items={items} index={indexIn(total)} onChange={turnTo} />;
        })}
      </WheelRow>
    </>
  );
}
