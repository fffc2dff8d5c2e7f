import { type Measure, onPhone } from "./bench";
import { PLAIN_LIST } from "./slowness";

/** How this machine compares with the phone that the other measures speak of. */
export const processor: Measure = async (browser) => {
  const slowness = await onPhone(browser, {}, async (phone) => phone.slowness);
  return [`Processor: slowed ${slowness.toFixed(1)} times, so that a plain list takes it ${PLAIN_LIST} ms`];
};
