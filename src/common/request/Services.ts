import { settings } from "@/platform/settings";
import { secureServerAddress } from "../utils/addresses";
import type { Definition } from "./endpoint";
import { backOfficePaths, sharePages } from "./endpoints/backOffice";
import { commonPaths } from "./endpoints/common";
import { controlPaths } from "./endpoints/control";
import { dataPaths } from "./endpoints/data";
import { devicePaths } from "./endpoints/device";
import { farmPaths, weatherPaths } from "./endpoints/farm";
import { intelligentPaths } from "./endpoints/intelligent";
import { messagePaths } from "./endpoints/message";
import { userPaths } from "./endpoints/user";

const mainPaths = {
  ...userPaths,
  ...devicePaths,
  ...controlPaths,
  ...farmPaths,
  ...intelligentPaths,
  ...commonPaths,
  ...dataPaths,
  ...messagePaths,
  ...weatherPaths,
};

/** By key. A bare path belongs to an endpoint that nobody asks yet: give it its method to ask it. */
export const endpoints = { ...mainPaths, ...backOfficePaths };

/** The key of an endpoint that `request` can ask. */
export type Endpoint = {
  [Key in keyof typeof endpoints]: (typeof endpoints)[Key] extends Definition ? Key : never;
}[keyof typeof endpoints];

/** What the `data` of an endpoint's answer holds. */
export type AnswerOf<Key extends Endpoint> = (typeof endpoints)[Key] extends Definition<infer Answer> ? Answer : never;

type Bases = { main: string; backOffice: string };

const production: Bases = { main: settings.apiBase, backOffice: settings.backOfficeBase };
const testBase = `${secureServerAddress(settings.testServer)}:8060`;
// A build without a test server has only the one pair.
const test: Bases = settings.testServer ? { main: testBase, backOffice: testBase } : production;

let bases = production;

function under<Key extends string>(base: string, paths: Record<Key, string | Definition>) {
  const pathOf = (entry: string | Definition) => (typeof entry === "string" ? entry : entry.path);
  const entries = Object.entries<string | Definition>(paths).map(([key, entry]) => [key, base + pathOf(entry)]);
  return Object.fromEntries(entries) as Record<Key, string>;
}

const buildTable = () => ({
  ...under(bases.main, mainPaths),
  ...under(bases.backOffice, backOfficePaths),
  ...under(settings.backOfficeWeb, sharePages),
});

/** The address of every endpoint by key. Ids and filters are added by `address`, never by hand. */
export const Services: Readonly<ReturnType<typeof buildTable>> = buildTable();

/** Sends all later requests to production (0) or to the test server (1), until the process ends. */
export function switchToServer(index: number): void {
  bases = [production, test][index] ?? bases;
  Object.assign(Services, buildTable());
}

/** Whether an address lies on the origin of one of the two API bases: nobody else may see the tokens. */
export function isApiAddress(url: string): boolean {
  const { origin } = new URL(url);
  return origin === new URL(bases.main).origin || origin === new URL(bases.backOffice).origin;
}
