// Runs the script that a phone gets, as it was bundled, in an empty JavaScript world with the native side stood in.
import { readdirSync, readFileSync } from "node:fs";
import { setTimeout as wait } from "node:timers/promises";
import { format } from "node:util";
import { constants, createContext, runInContext } from "node:vm";
import { CLOCK_OFFSET, moveClock } from "../support/calendar";
import type { Loose } from "./layout";
import { type Device, EventEmitter, expoModules, reactNativeModules, type System } from "./modules";
import { crampedTexts, createViews, frameOf, textOf, type View, viewAt, within } from "./views";

/** The service's address in a script that was bundled with the demo's settings. */
const BUNDLED_HOST = "127.0.0.1:8787";

/** What Node has and Hermes lacks. */
const NOT_IN_HERMES = `Array.prototype.toSorted Array.fromAsync Object.groupBy Map.groupBy Iterator FinalizationRegistry
  Atomics SharedArrayBuffer WebAssembly Intl.Segmenter Intl.PluralRules Intl.RelativeTimeFormat Intl.ListFormat
  Intl.DisplayNames Intl.Locale ArrayBuffer.prototype.resize console`;

/** What a release build refuses. The demo service stands for one that speaks https. */
const PLAIN_HTTP = /^(http|ws):\/\/(?!127\.0\.0\.1)/;

/** How long a native map takes until its engine has begun. */
const MAP_DELAY = 300;

/** Warnings of libraries about themselves. */
const LIBRARY_WARNINGS = /^InteractionManager has been deprecated/;

export function scriptFile(system: System) {
  const folder = `dist-phones/_expo/static/js/${system}`;
  return `${folder}/${readdirSync(folder).find((name) => name.endsWith(".js"))}`;
}

export function startPhone(system: System, origin: string, disk = new Map<string, string>()) {
  const faults = new Set<string>();
  /** Every call of a native module. */
  const calls: [name: string, ...values: Loose[]][] = [];
  const callable: Record<string, () => Loose> = {};
  let running = true;
  let requests = 0;

  const complain = (...parts: unknown[]) => void faults.add(format(...parts).slice(0, 700));
  const guarded =
    (callback: Loose) =>
    (...values: unknown[]) => {
      try {
        if (running) callback(...values);
      } catch (error) {
        complain("uncaught", error);
      }
    };
  const timer =
    (start: Loose) =>
    (callback: Loose, ...rest: unknown[]) =>
      Number(start(guarded(callback), ...rest).unref());

  const device: Device = {
    system,
    disk,
    reach(address) {
      if (PLAIN_HTTP.test(address)) throw new TypeError(`plain http is not permitted: ${address}`);
      return address.replace(BUNDLED_HOST, new URL(origin).host);
    },
    track(work) {
      requests++;
      return work.finally(() => requests--);
    },
    emit: guarded((name: string, event: unknown) => callable.RCTDeviceEventEmitter?.().emit(name, event)),
    players: new Set(),
    soon: (callback) => void setTimeout(guarded(callback)),
  };
  /** Plain data as the script's own world makes it. */
  const adopt = (data: unknown) => json.parse(JSON.stringify(data));
  const views = createViews({ complain, adopt, soon: device.soon, onMount: greet });

  /** A native map is there before its engine is, and Android's ends the app when it is asked something in between. */
  function beginMap(view: View) {
    const early = calls.find(([name, tag]) => name.startsWith("MLRNMapViewModule") && tag === view.tag);
    if (early) complain(early[0], "asks a map whose engine hasn't begun");
    for (const step of ["LoadingStyle", "RenderingMapFully"]) views.emit(view, `topDidFinish${step}`);
  }

  /** What a native view reports by itself once it is there. */
  function greet(view: View) {
    if (view.type === "MLRNMapView") timer(setTimeout)(beginMap, MAP_DELAY, view);
    const url = view.props.newSource?.uri;
    if (view.type === "RNCWebView")
      views.emit(view, PLAIN_HTTP.test(url) ? "topLoadingError" : "topLoadingFinish", { url });
  }

  /** A module that notes its calls, and does nothing where the stand-in has no such function. */
  function standIn(name: string, own: Loose): Loose {
    const module: Loose = new Proxy(own, {
      get(_, key) {
        if (typeof key !== "string" || key === "then" || key === "listeners" || /^[A-Z_]/.test(key)) return own[key];
        if (key in own && typeof own[key] !== "function") return own[key];
        return (...values: unknown[]) => {
          calls.push([`${name}.${key}`, ...values]);
          if (key === "getConstants") return adopt(own[key]?.() ?? {});
          if (own[key]) return own[key].apply(module, values);
          return key.endsWith("Async") ? Promise.resolve() : undefined;
        };
      },
    });
    return module;
  }
  const standIns = (modules: Record<string, object>, base: () => object = () => ({})) =>
    Object.fromEntries(Object.entries(modules).map(([name, own]) => [name, standIn(name, Object.assign(base(), own))]));

  // Worklets belong to a second JavaScript world, which is not started: their values stay as they began.
  const worklets = new Proxy({}, { get: (_, key) => () => key !== "synchronizableGetBlocking" && adopt([]) });
  const world: Loose = Object.assign(createContext(constants.DONT_CONTEXTIFY), {
    RN$Bridgeless: true,
    RN$registerCallableModule: (name: string, module: () => Loose) => Object.assign(callable, { [name]: module }),
    RN$handleException(error: Loose) {
      complain(error.stack ?? error, error.componentStack?.slice(0, 200) ?? "");
      return true;
    },
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => ({}),
    __nativeComponentRegistry__hasComponent: () => true,
    __workletsModuleProxy: worklets,
    __reanimatedModuleProxy: worklets,
    HermesInternal: { hasPromise: () => true },
    nativeFabricUIManager: views.manager,
    nativeModuleProxy: { ...standIns(reactNativeModules(device)), NativeDOMCxx: views.dom },
    nativeLoggingHook: (text: string, level: number) => level >= 2 && !LIBRARY_WARNINGS.test(text) && complain(text),
    nativePerformanceNow: () => performance.now(),
    expo: {
      EventEmitter,
      NativeModule: EventEmitter,
      SharedObject: EventEmitter,
      SharedRef: EventEmitter,
      modules: standIns(expoModules(device), () => new EventEmitter()),
      uuidv4: () => crypto.randomUUID(),
      getViewConfig: () => ({ validAttributes: { source: true }, directEventTypes: {} }),
    },
    setTimeout: timer(setTimeout),
    setInterval: timer(setInterval),
    requestAnimationFrame: (callback: Loose) => timer(setTimeout)(() => callback(performance.now()), 16),
    cancelAnimationFrame: clearTimeout,
    ...{ clearTimeout, clearInterval, TextEncoder, atob, btoa },
  });
  const json: JSON = runInContext("JSON", world);
  runInContext(`(${moveClock})(${CLOCK_OFFSET})`, world);
  for (const name of NOT_IN_HERMES.split(/\s+/)) runInContext(`delete globalThis.${name}`, world);
  runInContext(readFileSync(scriptFile(system), "utf8"), world, scriptFile(system));
  if (faults.size > 0) throw new Error([...faults].join("\n"));
  world.RN$AppRegistry.runApplication("main", { rootTag: views.root.tag, initialProps: {}, fabric: true });

  const isHidden = ({ props }: View) =>
    props.display === "none" ||
    props.accessibilityElementsHidden ||
    props.importantForAccessibility === "no-hide-descendants";
  const reachable = (view = views.root): View[] => (isHidden(view) ? [] : [view, ...view.children.flatMap(reachable)]);
  const nameOf = (view: View) => view.props.accessibilityLabel ?? (view.type === "RCTText" ? textOf(view) : undefined);
  const names = () => [...new Set(reachable().flatMap((view) => nameOf(view) ?? []))];

  /** The topmost view with this label or text, once it is there and has a size. */
  async function find(name: string): Promise<View> {
    for (const end = Date.now() + 15_000; Date.now() < end; await wait(20)) {
      const found = reachable().filter((view) => nameOf(view) === name && frameOf(view).width * frameOf(view).height);
      const view = found.reverse().find(({ props }) => props.accessibilityLabel) ?? found[0];
      if (view) return view;
    }
    throw new Error([`"${name}" is not shown, only: ${names().join(" | ").slice(0, 600)}`, ...faults].join("\n"));
  }

  /** Waits until no request is under way and nothing is being rendered; an endless animation gets two seconds. */
  async function settle() {
    const start = Date.now();
    do await wait(60);
    while (requests > 0 || (views.quietFor() < 120 && Date.now() - start < 2000));
  }

  function tap(view: View) {
    const { x, y, width, height } = frameOf(view);
    const [locationX, locationY] = [width / 2, height / 2];
    const touch = { identifier: 0, target: view.tag, locationX, locationY, pageX: x + locationX, pageY: y + locationY };
    for (const type of ["topTouchStart", "topTouchEnd"]) {
      const changedTouches = [{ ...touch, timestamp: performance.now() }];
      const touches = type === "topTouchEnd" ? [] : changedTouches;
      guarded(views.emit)(view, type, { ...changedTouches[0], changedTouches, touches });
    }
  }

  return {
    faults,
    calls,
    disk,
    names,
    find,
    settle,
    /** Sends an event of a native module. */
    emit: device.emit,
    /** The system takes the sound from the app, as for a call. */
    silence() {
      for (const player of device.players) player.pause();
    },
    /** Whether anything plays. */
    sounds: () => [...device.players].some(({ playing }) => playing),
    /** Puts a finger on the middle of a view; whatever lies over it gets the touch, but a shield is waited out. */
    async press(name: string) {
      // On a busy machine a new card may still stand beside the window when all seems quiet.
      const latest = Date.now() + 15_000;
      let met: View | undefined;
      do {
        await settle();
        const { x, y, width, height } = frameOf(await find(name));
        met = viewAt(views.root, x + width / 2, y + height / 2);
      } while (met ? met.props.testID === "shield" : Date.now() < latest);
      if (!met) throw new Error(`"${name}" lies outside the window`);
      tap(met);
      await settle();
    },
    /** Taps on the middle of a native view, so fast that nothing happens in between. */
    async tapQuickly(type: string, times: number) {
      const view = within(views.root)
        .filter((view) => view.type === type)
        .at(-1);
      for (let time = 0; view && time < times; time++) tap(view);
      await settle();
    },
    async type(name: string, text: string) {
      const field = within(await find(name)).find(({ type }) => type.includes("TextInput"));
      if (!field) throw new Error(`"${name}" is no field`);
      views.emit(field, "topChange", { text, eventCount: (field.props.mostRecentEventCount ?? 0) + 1 });
      await settle();
    },
    /** What the script does its navigating with, once it has begun. */
    navigation: (): Loose => world.appNavigation,
    crampedTexts: () => crampedTexts(views.root),
    /** Whether a native view of this type is there. */
    has: (type: string) => within(views.root).some((view) => view.type === type),
    stop() {
      running = false;
    },
  };
}

export type Phone = ReturnType<typeof startPhone>;
