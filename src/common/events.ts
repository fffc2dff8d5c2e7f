import { useEffect } from "react";
import { useLatest } from "./useLatest";

/** Every event of the app with its payload. */
export interface AppEvents {
  /** A farm was created or changed: lists of farms load again. */
  updateFarmSwitchPage: undefined;
}

type EventName = keyof AppEvents;
type Listener<Name extends EventName> = (payload: AppEvents[Name]) => void;
type Payload<Name extends EventName> = undefined extends AppEvents[Name] ? [AppEvents[Name]?] : [AppEvents[Name]];

const listeners = new Map<EventName, Set<Listener<never>>>();

/** Calls the listener for each event of that name, until the returned function is called. */
export function listen<Name extends EventName>(name: Name, listener: Listener<Name>): () => void {
  const ofName = listeners.get(name) ?? new Set();
  listeners.set(name, ofName.add(listener));
  return () => void ofName.delete(listener);
}

/** Tells everybody who listens, at once. */
export function emit<Name extends EventName>(name: Name, ...[payload]: Payload<Name>): void {
  for (const listener of [...(listeners.get(name) ?? [])]) listener(payload as never);
}

/** Listens for as long as the component is mounted. */
export function useAppEvent<Name extends EventName>(name: Name, listener: Listener<Name>): void {
  const latest = useLatest(listener);
  useEffect(() => listen(name, (payload) => latest.current(payload)), [name, latest]);
}
