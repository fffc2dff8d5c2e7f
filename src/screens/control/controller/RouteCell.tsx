import { useSyncExternalStore } from "react";
import { type PressProps, SwitchShield } from "@/components";
import type { ControllerButtonRecord } from "@/records";
import { colorOf, isSingleKey } from "./buttons";
import { ControlButton } from "./cells/ControlButton";
import { ControllerButtonBox } from "./cells/ControllerButtonBox";
import { Switch2 } from "./cells/Switch2";
import { isBusy, isOn, type Status } from "./RouteStates";
import type { EditMode } from "./useEditMode";
import type { Switching } from "./useSwitching";

interface RouteCellProps extends Pick<PressProps, "onLongPress"> {
  button: ControllerButtonRecord;
  switching: Switching;
  editMode: EditMode;
  onTitlePress: () => unknown;
}

/** The cell of one route. It follows the route's state by itself, so a report re-renders nothing else. */
export function RouteCell({ button, switching, editMode, onTitlePress, onLongPress }: RouteCellProps) {
  const { states, switchRoute } = switching;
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
      <RouteControl
        button={button}
        status={status}
        onSwitch={() => switchRoute(button.route)}
        onLongPress={onLongPress}
      />
      <SwitchShield on={isOn(status)} busy={isBusy(status)} />
    </ControllerButtonBox>
  );
}

interface RouteControlProps extends Pick<RouteCellProps, "button" | "onLongPress"> {
  status?: Status;
  onSwitch?: () => unknown;
}

/** The key or the toggle, as the button's kind demands. */
export function RouteControl({ button, status, onSwitch, onLongPress }: RouteControlProps) {
  const press = { label: button.alias_name || "开关", disabled: isBusy(status), onLongPress };
  return isSingleKey(button) ? (
    <ControlButton {...press} color={colorOf(button)} onPress={onSwitch} />
  ) : (
    <Switch2 {...press} checked={isOn(status)} checkedColor={colorOf(button)} onChange={onSwitch} />
  );
}
