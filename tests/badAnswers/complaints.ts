import type { Reading } from "./reading";

const RUBBISH = /undefined|NaN|null|Infinity|Invalid Date|\[object /;
/** Longer than any unit. */
const ENGLISH_WORD = /[A-Za-z]{5,}/g;
const NOTHING_THERE = /暂无|还没有|没有找到|没有更多|无.{0,4}数据|^0(\/0)?[^\d.:]{0,3}$/;
const FAILURE = /失败|重试/;

/** What is wrong on a screen, whatever the service has answered. */
export function complaintsAbout({ texts, toasts, errors }: Reading): string[] {
  return [
    ...errors.map((error) => `crashes: ${error}`),
    ...[...texts, ...toasts].filter((text) => RUBBISH.test(text)).map((text) => `shows "${text}"`),
  ];
}

/** Data types that are still called by their numbers, though the names have come. The dictionary has none for 45. */
export const namelessIn = ({ texts }: Reading) => texts.filter((text) => /数据类型(?!45)\d/.test(text));

/** English words that the screen does not have with good answers. */
export function englishIn({ texts, toasts }: Reading, good: Reading): string[] {
  const known = new Set(good.texts.join(" ").match(ENGLISH_WORD));
  return [...texts, ...toasts]
    .filter((text) => text.match(ENGLISH_WORD)?.some((word) => !known.has(word)))
    .map((text) => `speaks English: "${text}"`);
}

/** A failed request may go unmentioned only while the screen still `shows` its content, and never reads as "nothing". */
export function hiddenFailures({ texts, toasts }: Reading, good: Reading, shows: string): string[] {
  const isTold = [...texts, ...toasts].some((text) => FAILURE.test(text));
  return [
    ...texts
      .filter((text) => NOTHING_THERE.test(text) && !good.texts.includes(text))
      .map((text) => `shows the failure as "${text}"`),
    ...(isTold || texts.includes(shows) ? [] : [`lacks "${shows}" and doesn't say why`]),
  ];
}
