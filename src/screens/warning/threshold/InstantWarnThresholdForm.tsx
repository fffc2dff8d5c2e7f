import { type Ref, useRef, useState } from "react";
import { Keyboard, StyleSheet, type TextInput } from "react-native";
import { NavigationServices, space, toast, useParams } from "@/common";
import { AnimatedInput, Block, PopPage, useOverlay } from "@/components";
import { KeyboardAwareScrollView } from "@/platform/keyboard";
import { replacedAt } from "../rule";
import { ThresholdItem } from "./ThresholdItem";
import { complaintAbout, entryOf, startingForm, type ThresholdForm } from "./thresholdForm";
import { ValidTime } from "./ValidTime";

/** One threshold of an instant rule: an interval for each data type, the months, the symptom and what to do. */
export function InstantWarnThresholdForm() {
  const { initFormData, collectTypeList, latestCollectData, fromPage, callback } =
    useParams("InstantWarnThresholdForm");
  const { frame, leave, answer } = useOverlay();
  const [start] = useState(() => startingForm(initFormData, collectTypeList));
  // Not a state: each block renders its own changes, so that a drag or a keystroke re-renders no other.
  const form = useRef(start);
  const symptom = useRef<TextInput>(null);
  const change = (patch: Partial<ThresholdForm>) => {
    form.current = { ...form.current, ...patch };
  };

  const submit = () => {
    const complaint = complaintAbout(form.current);
    if (complaint) {
      // It may lie far below, and a field that takes the focus comes into sight.
      if (!form.current.symptom) symptom.current?.focus();
      return toast(complaint);
    }
    Keyboard.dismiss();
    // The picker goes at once, but this page slides out: the second tap of a double tap would save the rule beneath.
    answer(() => {
      callback?.({ ...form.current, data_type_defined_list: form.current.data_type_defined_list.map(entryOf) });
      if (fromPage) NavigationServices.goBack("ThresholdType");
    });
  };

  return (
    <PopPage frame={frame} title="设置阈值" onBack={leave} onConfirm={submit}>
      <KeyboardAwareScrollView
        bottomOffset={space.xl}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.body}
      >
        {start.data_type_defined_list.map((entry, index) => (
          <ThresholdItem
            key={entry.data_type}
            start={entry}
            latest={latestCollectData?.[entry.data_type]}
            onChange={(moved) =>
              change({ data_type_defined_list: replacedAt(form.current.data_type_defined_list, index, moved) })
            }
          />
        ))}
        <ValidTime start={start.time_setting_list} onChange={(time_setting_list) => change({ time_setting_list })} />
        <Description
          ref={symptom}
          name="现象"
          maxLength={50}
          start={start.symptom}
          onChange={(symptom) => change({ symptom })}
        />
        <Description name="应对操作" maxLength={200} start={start.action} onChange={(action) => change({ action })} />
      </KeyboardAwareScrollView>
    </PopPage>
  );
}

interface DescriptionProps {
  ref?: Ref<TextInput>;
  name: string;
  maxLength: number;
  start: string;
  onChange: (text: string) => void;
}

function Description({ ref, name, maxLength, start, onChange }: DescriptionProps) {
  return (
    <Block title={`${name}：`}>
      <AnimatedInput
        ref={ref}
        label={name}
        multiline
        maxLength={maxLength}
        defaultValue={start}
        onChangeText={onChange}
      />
    </Block>
  );
}

const styles = StyleSheet.create({ body: { paddingBottom: space.l } });
