/*
 * Drives the real link manager and store with a fake navigator and a fake link source. Each test
 * loads fresh modules through startWith, then signs in or delivers links and checks which
 * navigator calls result.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { settings } from "@/platform/settings";

const site = settings.webSite;
const linkTo = (id: string) => `${site}/app/deviceDetail?deviceID=${id}&deviceType=5`;
const device = (device_id: string) => ["DeviceMonitor", { device: { device_id, device_type: 5 } }];

/**
 * The vi.mock factories are lifted above ordinary constants, so the fakes they return must be
 * hoisted too.
 */
const { navigator, system } = vi.hoisted(() => ({
  navigator: { present: vi.fn(), replace: vi.fn(), getCurrentRouteName: vi.fn() },
  system: { getStartLink: vi.fn(), onLink: vi.fn() },
}));
vi.mock("./navigation/NavigationServices", () => ({ NavigationServices: navigator }));
vi.mock("@/platform/appLinks", () => system);

beforeEach(() => {
  vi.resetAllMocks();
  // The waiting link and the sign-in state live in modules; without this they would leak into the
  // next test.
  vi.resetModules();
});

async function startWith(link: string | null) {
  // Must come before the import, because the manager asks for the starting link while it loads.
  system.getStartLink.mockResolvedValue(link);
  const { DeepLinkManager } = await import("./DeepLinkManager");
  const { signIn, store } = await import("@/store");
  DeepLinkManager.setup();
  return {
    async signIn() {
      store.dispatch(signIn());
      await DeepLinkManager.openWaitingLink();
    },
    async receive(later: string, shownRoute: string | null) {
      navigator.getCurrentRouteName.mockReturnValue(shownRoute);
      system.onLink.mock.lastCall?.[0](later);
      // The link callback does not await the opening, so this lets its pending promises finish
      // first.
      await new Promise(setImmediate);
    },
  };
}

test("the starting link opens at the first sign-in only; a later one replaces the device on show", async () => {
  const app = await startWith(linkTo("A1"));
  await app.signIn();
  await app.signIn();
  await app.receive(linkTo("A2"), "DeviceMonitor");
  expect(navigator.present.mock.calls).toEqual([device("A1")]);
  expect(navigator.replace.mock.calls).toEqual([device("A2")]);
});

test("of the links before the navigator stands, the latest counts", async () => {
  const app = await startWith(linkTo("A1"));
  await app.receive(linkTo("A2"), null);
  await app.signIn();
  expect(navigator.present.mock.calls).toEqual([device("A2")]);
});

// The route "Guide" makes the manager take the link at once and drop it, as nobody is signed in.
test("a link that reaches a signed-out app is not kept for later", async () => {
  const app = await startWith(null);
  await app.receive(linkTo("A1"), "Guide");
  await app.signIn();
  expect(navigator.present).not.toHaveBeenCalled();
});

test.each([
  `${site}/app/deviceDetail?deviceID=A1`,
  `${site}/app/deviceDetail?deviceID=A1&deviceType=5.5`,
  `${site}/app/farmDetail?deviceID=A1&deviceType=5`,
  `${site}.example/app/deviceDetail?deviceID=A1&deviceType=5`,
  linkTo("../../user/exit"),
  linkTo("%2E%2E"),
  linkTo("A".repeat(129)),
])("%s opens nothing", async (link) => {
  await (await startWith(link)).signIn();
  expect(navigator.present).not.toHaveBeenCalled();
});
