import { numberOf, perSession, useAppEvent, vibrate, write } from "@/common";
import type { ControllerButtonRecord } from "@/records";
import { OutputStates } from "./OutputStates";
import { noteRefusal, sendCommand } from "./requests";

const controllers = perSession(() => new Map<string, OutputStates>());

/** All screens of one controller share its states. */
export function statesOf(deviceID: string): OutputStates {
  const states = controllers().get(String(deviceID)) ?? new OutputStates();
  controllers().set(String(deviceID), states);
  return states;
}

/** Lets a screen switch a controller's outputs, and hears the device's reports. Those of a `shown` button are felt. */
export function useSwitching(deviceID: string, shown: readonly ControllerButtonRecord[]) {
  const states = statesOf(deviceID);

  useAppEvent("c_control_callback", ({ device_id, route, status }) => {
    const reported = numberOf(status);
    if (String(device_id) !== String(deviceID) || route === undefined || reported === null) return;
    states.settle(route, reported);
    if (shown.some((button) => String(button.route) === String(route))) vibrate(300);
  });

  return {
    states,
    switchOutput: (output: number) =>
      states.switch(output, (target) => write(sendCommand(deviceID, output, target), { ...noteRefusal, cover: false })),
    /** The record with the state that is shown now, in place of the one that it was loaded with. */
    asShown: (button: ControllerButtonRecord) => ({ ...button, open_status: states.statusOf(button.route) }),
  };
}

export type Switching = ReturnType<typeof useSwitching>;
