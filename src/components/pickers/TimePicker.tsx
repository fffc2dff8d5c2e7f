import { useState } from "react";
import { StyleSheet } from "react-native";
import { rem } from "@/common/layout";
import { useParams } from "@/common/navigation";
import { Text } from "../base/Text";
import { PopView } from "../overlays/PopView";
import { SheetHead } from "../overlays/SheetHead";
import { useOverlay } from "../overlays/useOverlay";
import { ClockWheels } from "./ClockWheels";
import { WheelRow } from "./Wheel";

const MIDNIGHT = { hour: 0, minute: 0 };

export function TimePicker() {
  const { type, callback, ...given } = useParams("TimePicker");
  const { frame, leave, answer } = useOverlay();
  const [time1, setTime1] = useState(given.time1 ?? MIDNIGHT);
  const [time2, setTime2] = useState(given.time2 ?? MIDNIGHT);

  return (
    <PopView {...frame} label="选择时间">
      <SheetHead onCancel={leave} onConfirm={() => answer(() => callback?.(time1, time2))} />
      <WheelRow>
        {type === "single" && <ClockWheels time={time1} onChange={setTime1} />}
        {type === "range" && (
          <>
            <ClockWheels name="开始" time={time1} onChange={setTime1} />
            <Text tone="textSub" center style={styles.until}>
              至
            </Text>
            <ClockWheels name="结束" time={time2} onChange={setTime2} />
          </>
        )}
      </WheelRow>
    </PopView>
  );
}

const styles = StyleSheet.create({ until: { width: rem(50) } });
