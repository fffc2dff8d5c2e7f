import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { blue } from "@/common/constants";
import { navHeight, safePaddingBottom, space } from "@/common/layout";
import { useNav, useParams } from "@/common/navigation";
import type { CalendarDay } from "@/common/overlays";
import { palettes, ThemeModeContext } from "@/common/theme";
import { Button } from "../buttons/Button";
import { Nav } from "../frame/Nav";
import { NavButton } from "../frame/NavButton";
import { GradientBGView } from "../surfaces/GradientBGView";
import { MonthList } from "./MonthList";
import { rangeOf } from "./ranges";

export function CalendarPage() {
  const { data } = useParams("Calendar");
  const { close } = useNav();
  const [day, setDay] = useState<CalendarDay>();

  const confirm = () => day && close(() => data.callback?.(day.timestamp));

  return (
    <ThemeModeContext value="light">
      <View style={styles.page}>
        <GradientBGView colors={["#60D2C8", "#52acc5"]} style={styles.band}>
          <Nav title="选择日期" look="over" left={null} right={<NavButton label="取消" onPress={close} />} />
        </GradientBGView>
        <MonthList range={rangeOf(day, day)} markColor={blue} todayColor={blue} onDayPress={setDay} />
        <Button title="确定" disabled={!day} onPress={confirm} style={[styles.button, day && styles.active]} />
      </View>
    </ThemeModeContext>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: palettes.light.card },
  band: { height: navHeight },
  button: { margin: space.l, marginBottom: space.l + safePaddingBottom },
  active: { backgroundColor: blue },
});
