interface KeyEvent {
  key: string;
  target: unknown;
  currentTarget: unknown;
  preventDefault(): void;
}

/** Props that run an action for each named key while the element itself has the browser's focus. */
export function onKeys<Event>(actions: Partial<Record<string, (event: Event) => unknown>>): object {
  return {
    onKeyDown(event: Event & KeyEvent) {
      const action = actions[event.key];
      if (!action || event.target !== event.currentTarget) return;
      event.preventDefault();
      action(event);
    },
  };
}
