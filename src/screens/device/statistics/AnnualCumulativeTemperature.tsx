import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { message, numberOf, read, showDatePicker, space, useParams } from "@/common";
import { ActionRow, Button, Page, RowGroup, Section, Text } from "@/components";
import { fetchAccumulatedTemperature } from "./requests";

export function AnnualCumulativeTemperature() {
  const device = useParams("AnnualCumulativeTemperature");
  const [begin, setBegin] = useState("");
  const [end, setEnd] = useState("");
  const [temperature, setTemperature] = useState("");

  const query = async () => {
    if (!begin) return message("请选择开始时间");
    if (!end) return message("请选择结束时间");
    if (begin >= end) return message("结束时间必须大于开始时间");

    const answer = await read(fetchAccumulatedTemperature(device, begin, end), {
      onRefused: ({ msg }) => message(msg || "查询失败，请重试"),
    });
    if (!answer) return;
    const sum = numberOf(answer.data);
    if (sum === null) return message("未能查询到结果");
    setTemperature(sum.toFixed(1));
  };

  const result = (
    <Text size="headline" bold aria-live="polite">
      {temperature || "--"}
      <Text tone="textSub">°C</Text>
    </Text>
  );

  return (
    <Page title="积温查询" scroll>
      <Section title="选择时间范围" first>
        <RowGroup>
          <DayRow title="开始时间" day={begin} onChange={setBegin} />
          <DayRow title="结束时间" day={end} onChange={setEnd} />
        </RowGroup>
      </Section>
      <View style={styles.result}>
        <Section title="查询结果" first>
          <RowGroup>
            <ActionRow value="积温" accessory={result} />
          </RowGroup>
        </Section>
      </View>
      <Button title="查询" onPress={query} style={styles.button} />
    </Page>
  );
}

function DayRow({ title, day, onChange }: { title: string; day: string; onChange: (day: string) => void }) {
  const choose = () => showDatePicker({ type: "single", initDay: day }, ({ dateString }) => onChange(dateString));
  return <ActionRow title={title} value={day} placeholder="请选择" onPress={choose} />;
}

const styles = StyleSheet.create({
  result: { marginTop: space.s },
  button: { marginHorizontal: space.l, marginTop: space.xxl },
});
