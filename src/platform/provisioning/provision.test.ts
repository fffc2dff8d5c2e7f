import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { encode, GUIDE } from "./espTouch";
import known from "./packetLengths.json";
import { type Connection, provision } from "./provision";
import { CAST, type Cast, type OpenSocket, OUTCOME } from "./types";

const WIFI = { isWifi: true, ssid: "FarmNet", bssid: "a4:56:02:7c:e1:9b", ipAddress: "192.168.1.23", frequency: 2437 };
const PASSWORD = "tomato42";
const DATUM = known[0]?.datum ?? [];
const answer = (first: number, length = 11) => Uint8Array.from({ length }, (_, place) => (place === 0 ? first : 7));

interface Options {
  connection?: Partial<Connection>;
  password?: string;
  cast?: Cast;
  portTaken?: boolean;
  /** So many senders never tell what became of a packet. */
  deadSenders?: number;
}

/** An attempt over sockets that only remember. */
function attempt({ connection, password = PASSWORD, cast = CAST.broadcast, portTaken, deadSenders = 0 }: Options = {}) {
  const start = performance.now();
  const screen = new AbortController();
  const air = {
    sent: [] as { at: number; length: number; target: string }[],
    openPorts: [] as number[],
    outcome: undefined as number | undefined,
    receive: (_bytes: Uint8Array) => {},
    leave: () => screen.abort(),
  };
  let senders = 0;
  const open: OpenSocket = async (port, onMessage) => {
    if (port !== 0 && portTaken) throw new Error("EADDRINUSE");
    const isDead = port === 0 && senders++ < deadSenders;
    air.openPorts.push(port);
    air.receive = onMessage ?? air.receive;
    return {
      async send({ length }, to, address) {
        if (isDead) await new Promise(() => {});
        air.sent.push({ at: performance.now() - start, length, target: `${address}:${to}` });
      },
      close: () => void air.openPorts.splice(air.openPorts.indexOf(port), 1),
    };
  };
  void provision({ ...WIFI, ...connection }, { password, cast, open, signal: screen.signal }).then((outcome) => {
    air.outcome = outcome;
  });
  return air;
}

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each(known)(
  "the packet lengths are those that a gateway reads: $name",
  ({ datum, answerFirstByte, ...access }) => {
    const message = encode(access);
    expect(message?.datum.flat()).toEqual(datum);
    expect(message?.isAnswer(answer(answerFirstByte))).toBe(true);
  },
);

test.each<[string, Options, number]>([
  ["mobile data", { connection: { isWifi: false, ssid: null } }, OUTCOME.noWifi],
  ["no address yet", { connection: { ipAddress: "0.0.0.0" } }, OUTCOME.noWifi],
  ["a hidden name", { connection: { ssid: null, frequency: 5180 } }, OUTCOME.noLocation],
  ["a hidden access point", { connection: { bssid: "02:00:00:00:00:00" } }, OUTCOME.noLocation],
  ["5 GHz", { connection: { frequency: 5180 } }, OUTCOME.fiveGigahertz],
  ["a taken port", { portTaken: true }, OUTCOME.portTaken],
  ["114 bytes of name and password", { password: "x".repeat(107) }, OUTCOME.failed],
])("nothing is sent with %s", async (_, options, outcome) => {
  const air = attempt(options);
  await vi.advanceTimersByTimeAsync(100);
  expect(air).toMatchObject({ outcome, sent: [], openPorts: [] });
});

test("rounds of guide and datum go out for 45 s, and after a minute of silence the attempt has failed", async () => {
  const air = attempt();
  await vi.advanceTimersByTimeAsync(59_900);
  expect(air).toMatchObject({ outcome: undefined, openPorts: [18266] });
  expect(air.sent.length / 45).toBeCloseTo(125, 0);
  expect(new Set(air.sent.map(({ target }) => target))).toEqual(new Set(["255.255.255.255:7001"]));

  const guide = air.sent.filter(({ length }) => GUIDE.includes(length));
  const datum = air.sent.filter(({ length }) => !GUIDE.includes(length));
  expect(guide.every(({ length, at }, n) => length === GUIDE[n % 4] && at % 6000 < 2032)).toBe(true);
  expect(datum.every(({ length }, n) => length === DATUM[n % DATUM.length])).toBe(true);
  expect(datum.length / air.sent.length).toBeCloseTo(29 / 45, 1);

  await vi.advanceTimersByTimeAsync(100);
  expect(air).toMatchObject({ outcome: OUTCOME.failed, openPorts: [] });
});

test("multicast moves to the next address after each group, and starts again after 100", async () => {
  const air = attempt({ cast: CAST.multicast });
  await vi.advanceTimersByTimeAsync(4000);
  const targets = air.sent.map(({ target }) => target);
  expect(targets.slice(3, 5)).toEqual(["234.1.1.1:7001", "234.2.2.2:7001"]);
  const last = targets.indexOf("234.100.100.100:7001");
  expect(targets.slice(last + 2, last + 4)).toEqual(["234.100.100.100:7001", "234.1.1.1:7001"]);
});

test("only the gateway's own answer is a success, also after dead senders were replaced", async () => {
  const air = attempt({ deadSenders: 2 });
  await vi.advanceTimersByTimeAsync(100);
  air.receive(answer(23));
  air.receive(answer(24, 12));
  await vi.advanceTimersByTimeAsync(1400);
  expect(air).toMatchObject({ outcome: undefined, openPorts: [18266, 0] });
  expect(air.sent.length).toBeGreaterThan(50);

  air.receive(answer(24));
  await vi.advanceTimersByTimeAsync(0);
  expect(air).toMatchObject({ outcome: OUTCOME.done, openPorts: [] });
  expect(vi.getTimerCount()).toBe(0);
});

test.each([0, 500])("leaving the screen after %i ms ends the attempt", async (time) => {
  const air = attempt();
  if (time > 0) await vi.advanceTimersByTimeAsync(time);
  air.leave();
  await vi.advanceTimersByTimeAsync(1);
  expect(air).toMatchObject({ outcome: OUTCOME.failed, openPorts: [] });
  expect(vi.getTimerCount()).toBe(0);
});
