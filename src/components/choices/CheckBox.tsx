import { useState } from "react";
import { Choice, type ChoiceProps } from "./Choice";

interface CheckBoxProps extends Omit<ChoiceProps, "role" | "mark" | "checked" | "onPress"> {
  /** With it the box shows what its owner says; without it the box keeps its own state. */
  checked?: boolean;
  defaultChecked?: boolean;
  onChange?: (checked: boolean) => unknown;
}

/** A check box with its title. */
export function CheckBox({ checked, defaultChecked = false, onChange, ...choice }: CheckBoxProps) {
  const [own, setOwn] = useState(defaultChecked);
  const shown = checked ?? own;
  const toggle = () => {
    setOwn(!shown);
    onChange?.(!shown);
  };
  return (
    <Choice
      role="checkbox"
      mark={shown ? "CheckBoxSel" : "CheckBoxNotSel"}
      checked={shown}
      onPress={toggle}
      {...choice}
    />
  );
}
