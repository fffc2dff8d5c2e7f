import { use } from "react";
import { Keyboard } from "react-native";
import { confirmRemoval, navigate } from "@/common";
import type { CollectDataRecord, WarnThresholdRecord } from "@/records";
import { StepBack } from "../RulePage";
import { replacedAt, withoutAt } from "../rule";
import type { AskDataTypes } from "../useDataTypes";
import { ForewarnThresholdCard } from "./ForewarnThresholdCard";
import { ThresholdList } from "./ThresholdList";

interface InstantThresholdsProps {
  list: readonly WarnThresholdRecord[];
  /** The editor that this stands in. */
  fromPage: "AddLandForewarning" | "AddDeviceForewarning";
  askDataTypes: AskDataTypes;
  latestCollectData?: CollectDataRecord;
  /** The list may have changed since it was given here: what counts is how it differs from `list`. */
  onChange: (list: WarnThresholdRecord[]) => void;
}

/** The thresholds of a rule that watches the latest values, with the ways to add, change and remove one. */
export function InstantThresholds({
  list,
  fromPage,
  askDataTypes,
  latestCollectData,
  onChange,
}: InstantThresholdsProps) {
  const stepBack = use(StepBack);
  const makeWay = () => {
    Keyboard.dismiss();
    stepBack();
  };

  const add = async () => {
    const threshold_type_list = await askDataTypes();
    if (!threshold_type_list) return;
    makeWay();
    const callback = (added: WarnThresholdRecord) => onChange([...list, added]);
    navigate("ThresholdType", { warnType: 1, threshold_type_list, latestCollectData, fromPage, callback });
  };

  const edit = (initFormData: WarnThresholdRecord, index: number) => {
    makeWay();
    const callback = (edited: WarnThresholdRecord) => onChange(replacedAt(list, index, edited));
    navigate("InstantWarnThresholdForm", { initFormData, latestCollectData, callback });
  };

  const remove = async (index: number) => {
    if (await confirmRemoval("是否删除此阈值?", "删除提示")) onChange(withoutAt(list, index));
  };

  return (
    <ThresholdList
      list={list}
      labelOf={({ symptom }) => symptom}
      renderCard={(threshold) => <ForewarnThresholdCard threshold={threshold} latest={latestCollectData} />}
      onAdd={add}
      onPress={edit}
      onLongPress={remove}
    />
  );
}
