import { numberOf, perSession, useAppEvent, vibrate, write } from "@/common";
import type { ControllerButtonRecord } from "@/records";
import { RouteStates } from "./RouteStates";
import { noteRefusal, sendCommand } from "./requests";

const controllers = perSession(() => new Map<string, RouteStates>());

/** All screens of one controller share its states. */
export function statesOf(deviceID: string): RouteStates {
  const states = controllers().get(String(deviceID)) ?? new RouteStates();
  controllers().set(String(deviceID), states);
  return states;
}

/** Lets a screen switch a controller's routes, and hears the device's reports. Those of a `shown` button are felt. */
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
    switchRoute: (route: number) =>
      states.switch(route, (target) => write(sendCommand(deviceID, route, target), { ...noteRefusal, cover: false })),
    /** The record with the state that is shown now, in place of the one that it was loaded with. */
    asShown: (button: ControllerButtonRecord) => ({ ...button, open_status: states.statusOf(button.route) }),
  };
}

export type Switching = ReturnType<typeof useSwitching>;
