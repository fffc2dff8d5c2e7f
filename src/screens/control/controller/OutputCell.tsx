import { useSyncExternalStore } from "react";
import { type PressProps, SwitchShield } from "@/components";
import type { ControllerButtonRecord } from "@/records";
import { colorOf, isSingleKey } from "./buttons";
import { ControlButton } from "./cells/ControlButton";
import { ControllerButtonBox } from "./cells/ControllerButtonBox";
import { Switch2 } from "./cells/Switch2";
import { isBusy, isOn, type Status } from "./OutputStates";
import type { EditMode } from "./useEditMode";
import type { Switching } from "./useSwitching";

interface OutputCellProps extends Pick<PressProps, "onLongPress"> {
  button: ControllerButtonRecord;
  switching: Switching;
  editMode: EditMode;
  onTitlePress: () => unknown;
}

/** The cell of one output. It follows the output's state by itself, so a report re-renders nothing else. */
export function OutputCell({ button, switching, editMode, onTitlePress, onLongPress }: OutputCellProps) {
  const { states, switchOutput } = switching;
  const status = useSyncExternalStore(states.subscribe, () => states.statusOf(button.route));

  return (
    <ControllerButtonBox
      configInfo={button}
      configing={isBusy(status)}
      selectable={editMode.on}
      selected={editMode.ticks.has(button)}
      onPress={() => editMode.ticks.toggle(button)}
      onTitlePress={onTitlePress}
      onLongPress={onLongPress}
    >
      <OutputControl
        button={button}
        status={status}
        onSwitch={() => switchOutput(button.route)}
        onLongPress={onLongPress}
      />
      <SwitchShield on={isOn(status)} busy={isBusy(status)} />
    </ControllerButtonBox>
  );
}

interface OutputControlProps extends Pick<OutputCellProps, "button" | "onLongPress"> {
  status?: Status;
  onSwitch?: () => unknown;
}

/** The key or the toggle, as the button's kind demands. */
export function OutputControl({ button, status, onSwitch, onLongPress }: OutputControlProps) {
  const press = { label: button.alias_name || "开关", disabled: isBusy(status), onLongPress };
  return isSingleKey(button) ? (
    <ControlButton {...press} color={colorOf(button)} onPress={onSwitch} />
  ) : (
    <Switch2 {...press} checked={isOn(status)} checkedColor={colorOf(button)} onChange={onSwitch} />
  );
}
