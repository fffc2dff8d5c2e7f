import { type Ref, useImperativeHandle, useState } from "react";
import { StyleSheet } from "react-native";
import { space } from "@/common/layout";
import { Button } from "../buttons/Button";
import { addDays, localDate, localDay, WEEKDAYS, weekdayOf } from "../calendars/days";
import { PopView } from "../overlays/PopView";
import { SheetHead } from "../overlays/SheetHead";
import { useDialog } from "../overlays/useOverlay";
import { ClockWheels } from "./ClockWheels";
import { Wheel, WheelRow } from "./Wheel";

const DAY_COUNT = 30;
const TODAY = DAY_COUNT - 1;

export interface WheelTimePickerHandle {
  /** The callback runs only for a confirmed choice, once the sheet has closed. */
  show(title: string | undefined, callback: (moment: Date) => void): void;
  hide(): void;
}

/** A sheet that asks for a moment of the last 30 days. */
export function WheelTimePicker({ ref }: { ref: Ref<WheelTimePickerHandle> }) {
  const { frame, subject, turn, show, leave } = useDialog<Parameters<WheelTimePickerHandle["show"]>>();
  useImperativeHandle(ref, () => ({ show: (...question) => show(question), hide: () => leave() }));
  if (!subject) return null;

  const [title = "请选择", callback] = subject;
  return (
    <PopView {...frame} label={title} light>
      <SheetHead title={title} onClose={leave} />
      <RecentMoment key={turn} onConfirm={(moment) => leave(() => callback(moment))} />
    </PopView>
  );
}

function RecentMoment({ onConfirm }: { onConfirm: (moment: Date) => void }) {
  // Read at each opening: the screen that holds the sheet may have stood open since before midnight.
  const [now] = useState(() => new Date());
  const [dayIndex, setDayIndex] = useState(TODAY);
  const [time, setTime] = useState({ hour: now.getHours(), minute: now.getMinutes() });

  const dayAt = (index: number) => addDays(localDay(now), index - TODAY);
  const days = Array.from({ length: DAY_COUNT }, (_, index) => dayAt(index));

  return (
    <>
      <WheelRow>
        <Wheel
          label="日期"
          items={days.map((day) => `${day.month}.${day.day} 周${WEEKDAYS[weekdayOf(day)]}`)}
          index={dayIndex}
          onChange={setDayIndex}
        />
        <ClockWheels withUnits time={time} onChange={setTime} />
      </WheelRow>
      <Button
        title="确定"
        style={styles.button}
        onPress={() => onConfirm(localDate(dayAt(dayIndex), time.hour, time.minute))}
      />
    </>
  );
}

const styles = StyleSheet.create({ button: { margin: space.l, marginTop: space.s } });
