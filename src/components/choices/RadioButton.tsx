import type { PictureKey } from "@/assets";
import { Choice, type ChoiceProps } from "./Choice";

interface RadioButtonProps extends Pick<ChoiceProps, "disabled" | "onPress" | "style"> {
  value: string;
  active: boolean;
  /** The mark while it is not chosen; a ring unless given. */
  icon?: PictureKey;
  /** The mark while it is chosen. */
  iconSel?: PictureKey;
}

/** One of several choices. For a plain row of them, `RadioGroup` keeps the choice too. */
export function RadioButton({ value, active, icon = "BtnNotSel", iconSel = "BtnSel", ...choice }: RadioButtonProps) {
  return <Choice role="radio" title={value} checked={active} mark={active ? iconSel : icon} {...choice} />;
}
