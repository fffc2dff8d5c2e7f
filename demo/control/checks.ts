import { isObject } from "../input";
import { refuse } from "../reply";

type Check = (value: unknown) => boolean;

export const anything: Check = () => true;
export const isText: Check = (value) => typeof value === "string";
export const isWhole =
  (least: number, most = Number.MAX_SAFE_INTEGER): Check =>
  (value) =>
    Number.isInteger(value) && Number(value) >= least && Number(value) <= most;
export const oneOf =
  (...choices: string[]): Check =>
  (value) =>
    choices.includes(value as string);
export const orNull =
  (check: Check): Check =>
  (value) =>
    value === null || check(value);

/** The body of a control request, refused as a whole when one field is unknown, wrong or missing. */
export function checked<Body>(body: unknown, checks: Record<keyof Body, Check>, ...required: (keyof Body & string)[]) {
  if (!isObject(body)) refuse(400, "the body is not a JSON object");
  for (const [name, value] of Object.entries(body)) {
    if (!Object.hasOwn(checks, name)) refuse(400, `unknown field: ${name}`);
    if (!checks[name as keyof Body](value)) refuse(400, `wrong value: ${name}`);
  }
  for (const name of required) if (!(name in body)) refuse(400, `missing field: ${name}`);
  return body as Body;
}
