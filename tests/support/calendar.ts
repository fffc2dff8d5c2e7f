// Tests run at the same day and hour, whenever they are started: none meets midnight or New Year unless it wants to.

/** 20 December 2026, three in the morning in China. */
const START = Date.UTC(2026, 11, 19, 19);

/** How far the tests' time is from the machine's. The pages and the phones of this process are moved as far. */
export const CLOCK_OFFSET = START - Math.round(performance.timeOrigin);

/** Moves the clock of the world in which it runs, and so may use nothing from this file. The clock goes on ticking. */
export function moveClock(offset: number) {
  const realNow = Date.now;
  Date.now = () => realNow() + offset;
  globalThis.Date = new Proxy(Date, {
    construct: (Real, parts, Derived) => Reflect.construct(Real, parts.length > 0 ? parts : [Real.now()], Derived),
  });
}
