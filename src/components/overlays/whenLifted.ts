/** Runs at once: on a phone a press belongs to what the finger came down on, whatever lies under it when it lifts. */
export const whenLifted = (run: () => void): void => run();
