import type { ClockTime } from "@/common/overlays";
import { twoDigits } from "@/common/utils/numbers";
import { Text } from "../base/Text";
import { Wheel } from "./Wheel";

const twoDigitItems = (count: number, unit: string) =>
  Array.from({ length: count }, (_, value) => twoDigits(value) + unit);

interface ClockWheelsProps {
  time: ClockTime;
  onChange: (time: ClockTime) => void;
  /** Tells two clocks apart for a screen reader: "开始", "结束". */
  name?: string;
  /** "08时 05分" in place of "08 : 05". */
  withUnits?: boolean;
}

/** An hour wheel and a minute wheel, for a `WheelRow`. */
export function ClockWheels({ time: { hour, minute }, onChange, name = "", withUnits }: ClockWheelsProps) {
  return (
    <>
      <Wheel
        label={`${name}小时`}
        items={twoDigitItems(24, withUnits ? "时" : "")}
        index={hour}
        onChange={(index) => onChange({ hour: index, minute })}
      />
      {!withUnits && (
        <Text size="lead" bold aria-hidden>
          :
        </Text>
      )}
      <Wheel
        label={`${name}分钟`}
        items={twoDigitItems(60, withUnits ? "分" : "")}
        index={minute}
        onChange={(index) => onChange({ hour, minute: index })}
      />
    </>
  );
}
