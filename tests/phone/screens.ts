// Opens every row of the table of screens. Rows that want the same start share one run of the app.
import { afterAll, expect, test } from "vitest";
import { type Row, SCREENS } from "../screens";
import { isTab, storedFor } from "../screens/start";
import { controlOf, unservedRequests } from "../support/control";
import { startTestDemo } from "../support/testWorld";
import type { System } from "./modules";
import { type Phone, startPhone } from "./phone";

const startOf = (row: Row) => JSON.stringify([row.user, row.stored, isTab(row) && row.name]);

export async function describeScreens(system: System) {
  const demo = await startTestDemo();
  const control = controlOf(demo.origin);
  let phone: Phone;
  /** How the running app was started. A row that fails leaves nothing here, so the next one starts afresh. */
  let sharedStart: string | undefined;

  async function startFor(row: Row) {
    phone?.stop();
    demo.reset();
    const { root, tokens } = await storedFor(row, demo.origin);
    const secrets = Object.entries(tokens).map(([key, value]) => [`secret ${key}`, String(value)] as const);
    phone = startPhone(system, demo.origin, new Map([["/data/state root", root], ...secrets]));
    await expect.poll(() => phone.navigation()?.isReady(), { timeout: 15_000 }).toBe(true);
    await phone.settle();
  }

  async function visit(row: Row) {
    const navigation = phone.navigation();
    const before = navigation.getRootState();
    if (isTab(row)) navigation.navigate("Home", { screen: row.route, params: row.params });
    else if (navigation.getCurrentRoute().name !== row.route)
      navigation.dispatch({ type: "PUSH", payload: { name: row.route, params: row.params } });

    for (const label of row.presses ?? []) await phone.press(label);
    await phone.find(row.shows);
    await phone.settle();
    const cramped = phone.crampedTexts();
    navigation.resetRoot(before);
    await phone.settle();
    expect([...phone.faults, ...cramped, ...(await unservedRequests(control))]).toEqual([]);
    await control.clearRequests();
  }

  afterAll(() => {
    phone?.stop();
    return demo.stop();
  });

  for (const row of [...SCREENS].sort((a, b) => startOf(a).localeCompare(startOf(b))))
    test(`${row.title} opens`, async () => {
      const fits = sharedStart === startOf(row);
      sharedStart = undefined;
      if (!fits) await startFor(row);
      await visit(row);
      sharedStart = startOf(row);
    });
}
