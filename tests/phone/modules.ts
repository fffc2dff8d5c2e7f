// Stand-ins for the native modules. A module that is missing here is missing for the script, which then says so.
import sharp from "sharp";
import { WebSocket } from "ws";
import { QR_TEXTS, qrCode } from "../../demo/storage/drawing/qr";
import type { Loose } from "./layout";
import { WINDOW } from "./views";

export type System = "android" | "ios";

/** What the stand-ins need of their phone. */
export interface Device {
  system: System;
  /** The key store, the databases and the files (pictures as Base64); they outlive a restart. */
  disk: Map<string, string>;
  /** Where a request for this address goes. */
  reach(address: string): string;
  /** Counts a request as under way until it has ended. */
  track<Result>(work: Promise<Result>): Promise<Result>;
  emit(name: string, event?: unknown): void;
  /** All that play something. The system pauses them when the phone rings, or when the user leaves the app. */
  players: Set<{ playing: boolean; pause(): void }>;
  /** Runs the callback later, unless the app has ended by then. */
  soon(callback: () => void): void;
}

const INSETS = { top: 47, bottom: 34, left: 0, right: 0 };
const COORDS = { longitude: 116.58, latitude: 39.77, accuracy: 5 };
/** Where a photo was taken, as the camera writes it into the file. */
const PLACE = { IFD3: { GPSLatitudeRef: "N", GPSLatitude: "39/1 46/1 12/1" } };
const GATEWAY_LABEL = QR_TEXTS.get("gateway-2") ?? "";
const WIFI = { ssid: "KOLMIRA-Demo", bssid: "a4:56:02:7c:e1:9b", ipAddress: "192.168.1.23", frequency: 2437 };
const GRANTED = async () => ({ granted: true, status: "granted" });
const constants = (values: object) => ({ getConstants: () => values });

/** Modules of which no answer is needed. */
const SILENT = `AccessibilityInfo AccessibilityManager AlertManager DeviceEventManager ImageLoader JCoreModule
  KeyboardObserver MLRNGeoJSONSourceModule MLRNImagesModule MLRNLogModule RNCWebViewModule RNGestureHandlerModule RNSModule SoundManager
  NativeReactNativeFeatureFlagsCxx WorkletsModule`;
const SILENT_OF_EXPO = "ExpoAsset ExpoIntentLauncher ExponentConstants ExponentFileSystem";
const silent = (names: string) => Object.fromEntries(names.split(/\s+/).map((name) => [name, {}]));

/** Nothing leaves the process. The gateway in it answers once it has heard the guide and the first byte's packets. */
function udpModule({ emit, soon }: Pick<Device, "emit" | "soon">) {
  let listener: number;
  let heard: number[] = [];
  return {
    bind(id: number, port: number, address: string, _options: unknown, done: Loose) {
      if (port !== 0) [listener, heard] = [id, []];
      soon(() => done(null, { address, port }));
    },
    send(_id: number, base64: string, _port: number, _address: string, done: Loose) {
      const { length } = Buffer.from(base64, "base64");
      if (length < 512) heard.push(length - 40);
      const [high = 0, , low = 0] = heard;
      const data = Buffer.alloc(11, (high % 16) * 16 + (low % 16)).toString("base64");
      if (heard.length === 3) emit(`udp-${listener}-data`, { data });
      soon(done);
    },
    close: (_id: number, done: Loose) => soon(done),
  };
}

/** Android's kit answers also before its service has registered the phone, with an empty id. */
function pushModule({ system, emit, soon }: Pick<Device, "system" | "emit" | "soon">) {
  let registered = false;
  function show({ extras }: Loose) {
    soon(() => emit("LocalNotificationEvent", { notificationEventType: "notificationArrived", extras }));
  }
  if (system === "ios")
    return { getRegisterId: (answer: Loose) => answer({ registerID: "phone-1" }), addNotification: show };
  return {
    getRegistrationID(answer: Loose) {
      answer({ registerID: registered ? "phone-1" : "" });
      registered = true;
    },
    addLocalNotification(notification: Loose) {
      if (!(Number(notification.messageID) < 2 ** 31)) throw new Error("The number of a notification is too large");
      show(notification);
    },
  };
}

export function reactNativeModules({ system, disk, reach, track, emit, soon }: Device): Record<string, object> {
  const screen = { ...WINDOW, scale: 3, fontScale: 1 };
  const sockets = new Map<number, WebSocket>();
  const links = { getInitialURL: async () => null, openURL: async () => true, openSettings: async () => {} };
  const no = (answer: Loose) => answer(false);
  const reader = { isReduceMotionEnabled: no, isTouchExplorationEnabled: no };
  const readerOfIos = { getCurrentReduceMotionState: no, getCurrentVoiceOverState: no };
  const pixels = { ...screen, width: 3 * WINDOW.width, height: 3 * WINDOW.height };
  const metrics =
    system === "ios"
      ? { Dimensions: { window: screen, screen } }
      : { Dimensions: { windowPhysicalPixels: pixels, screenPhysicalPixels: pixels }, isEdgeToEdge: true };
  const view = { center: [116.47, 39.84], zoom: 15, bearing: 0, pitch: 0, bounds: [116.4, 39.8, 116.5, 39.9] };
  let lastRequest = 0;

  /** Only uploads go through XMLHttpRequest. */
  async function upload(id: number, method: string, address: string, headers: Loose, { uri }: Loose) {
    const body = Buffer.from(disk.get(uri) ?? "", "base64");
    const { status } = await track(fetch(reach(address), { method, headers, body }));
    emit("didReceiveNetworkResponse", [id, status, {}, address]);
    emit("didCompleteNetworkResponse", [id, null, false]);
  }

  return {
    ...silent(SILENT),
    AccessibilityInfo: reader,
    AccessibilityManager: readerOfIos,
    Appearance: { getColorScheme: () => "light" },
    AppState: { ...constants({ initialAppState: "active" }) },
    BlobModule: constants({}),
    DeviceInfo: constants(metrics),
    DialogManagerAndroid: constants({ buttonClicked: "clicked", dismissed: "dismissed" }),
    I18nManager: constants({ isRTL: false }),
    [system === "ios" ? "LinkingManager" : "IntentAndroid"]: links,
    JPushModule: pushModule({ system, emit, soon }),
    KeyboardController: constants({ keyboardBorderRadius: 0 }),
    MLRNCameraModule: { setStop: async () => {} },
    MLRNLocationModule: {
      onUpdate(listener: Loose) {
        soon(() => listener({ coords: COORDS }));
        return { remove() {} };
      },
    },
    MLRNMapViewModule: {
      getViewState: async () => view,
      project: async () => [100, 100],
      unproject: async () => view.center,
      queryRenderedFeaturesWithBounds: async () => [],
    },
    // Animations on the native side end at once.
    [system === "ios" ? "NativeAnimatedTurboModule" : "NativeAnimatedModule"]: {
      startAnimatingNode: (_id: number, _tag: number, { toValue }: Loose, done: Loose) =>
        soon(() => done({ finished: true, value: toValue })),
    },
    NativeIdleCallbacksCxx: { requestIdleCallback: soon },
    NativeMicrotasksCxx: { queueMicrotask },
    Networking: {
      sendRequest(...values: Loose[]) {
        if (system === "android") return upload(values[2], values[0], values[1], values[3], values[4]);
        const [{ method, url, headers, data }, tellId] = values;
        tellId(++lastRequest);
        upload(lastRequest, method, url, headers, data);
      },
    },
    PermissionsAndroid: { requestPermission: async () => "granted" },
    PlatformConstants: constants({
      Version: 35,
      Brand: "Xiaomi",
      osVersion: "18.0",
      reactNativeVersion: { minor: 86 },
    }),
    RNCNetInfo: { getCurrentState: async () => ({ type: "wifi", isConnected: true, details: WIFI }) },
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets: INSETS, frame: { x: 0, y: 0, ...WINDOW } } }),
    SourceCode: constants({ scriptURL: system === "ios" ? "file:///app/main.jsbundle" : "assets://index.bundle" }),
    StatusBarManager: constants({ HEIGHT: INSETS.top }),
    UdpSockets: udpModule({ emit, soon }),
    Vibration: { vibrate() {} },
    WebSocketModule: {
      connect(address: string, _protocols: unknown, _options: unknown, id: number) {
        const socket = new WebSocket(reach(address))
          .on("open", () => emit("websocketOpen", { id }))
          .on("message", (data: Buffer) =>
            emit("websocketMessage", { id, type: "binary", data: data.toString("base64") }),
          )
          .on("error", ({ message }) => emit("websocketFailed", { id, message }))
          .on("close", (code) => emit("websocketClosed", { id, code }));
        sockets.set(id, socket);
      },
      sendBinary: (base64: string, id: number) => sockets.get(id)?.send(Buffer.from(base64, "base64")),
      close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
    },
  };
}

export class EventEmitter {
  readonly __expo_module_name__ = "StandIn";
  private listeners?: [name: string, listener: Loose][];
  addListener(name: string, listener: Loose) {
    this.listeners = [...(this.listeners ?? []), [name, listener]];
    return { remove: () => this.removeListener(name, listener) };
  }
  removeListener(name: string, listener: Loose) {
    this.listeners = this.listeners?.filter((entry) => entry[0] !== name || entry[1] !== listener);
  }
  removeAllListeners(name: string) {
    this.listeners = this.listeners?.filter((entry) => entry[0] !== name);
  }
  emit(name: string, event: unknown) {
    for (const [heard, listener] of this.listeners ?? []) if (heard === name) listener(event);
  }
}

function fetchModule({ reach, track }: Device) {
  const answers = new WeakMap<object, { answer: Response; body: ArrayBuffer }>();
  class NativeResponse extends EventEmitter {
    get status() {
      return answers.get(this)?.answer.status;
    }
    get _rawHeaders() {
      return [...(answers.get(this)?.answer.headers ?? [])];
    }
    async text() {
      return new TextDecoder().decode(answers.get(this)?.body);
    }
  }
  class NativeRequest {
    private readonly transfer = new AbortController();
    constructor(private readonly response: NativeResponse) {}
    async start(address: string, { method, headers }: Loose, body: Loose) {
      const answer = await track(fetch(reach(address), { method, headers, body, signal: this.transfer.signal }));
      answers.set(this.response, { answer, body: await track(answer.arrayBuffer()) });
    }
    cancel() {
      this.transfer.abort();
    }
  }
  return { NativeRequest, NativeResponse };
}

/** Knows only the statements of the key-value store. */
function databaseModule({ disk }: Device) {
  /** File → the transaction that has begun to write there. Nobody else can until it ends. */
  const writers = new Map<string, NativeDatabase>();
  class NativeStatement {
    source = "";
    async runAsync(database: NativeDatabase, { 0: key, 1: value }: Record<number, string>) {
      if (!this.source.startsWith("SELECT")) database.write();
      const row = `${database.file} ${key}`;
      if (this.source.startsWith("INSERT")) disk.set(row, String(value));
      const changes = Number(this.source.startsWith("DELETE") && disk.delete(row));
      return { changes, firstRowValues: this.source.startsWith("SELECT") && disk.has(row) ? [disk.get(row)] : [] };
    }
    getColumnNamesAsync = async () => ["value"];
    stepAsync = async () => null;
    getAllAsync = async () => [];
    finalizeAsync = async () => {};
  }
  class NativeDatabase {
    private inTransaction = false;
    constructor(readonly file: string) {}
    write() {
      if ((writers.get(this.file) ?? this) !== this) throw new Error("database is locked");
      if (this.inTransaction) writers.set(this.file, this);
    }
    initAsync = async () => {};
    async execAsync(source: string) {
      this.inTransaction = source === "BEGIN";
      if (writers.get(this.file) === this) writers.delete(this.file);
    }
    closeAsync = async () => {};
    prepareAsync = async (statement: NativeStatement, source: string) => Object.assign(statement, { source });
  }
  return { NativeDatabase, NativeStatement, defaultDatabaseDirectory: "/data" };
}

function fileModule({ disk, reach, track }: Device) {
  class Entry {
    uri: string;
    constructor(uri: string) {
      this.uri = uri.replace(/\/$/, "");
    }
    validatePath() {}
    get exists() {
      return disk.has(this.uri);
    }
    delete() {
      if (!this.exists) throw new Error(`${this.uri} does not exist`);
      for (const path of disk.keys()) if (path === this.uri || path.startsWith(`${this.uri}/`)) disk.delete(path);
    }
  }
  class NativeFile extends Entry {
    get size() {
      return disk.has(this.uri) ? Buffer.byteLength(disk.get(this.uri) ?? "", "base64") : null;
    }
    async move(folder: Entry) {
      if (!folder.exists) throw new Error(`${folder.uri} does not exist`);
      const content = disk.get(this.uri) ?? "";
      disk.delete(this.uri);
      this.uri = `${folder.uri}/${this.uri.split("/").at(-1)}`;
      disk.set(this.uri, content);
    }
    write(text: string) {
      disk.set(this.uri, text);
    }
  }
  /** A folder is there as long as something lies in it. */
  class NativeFolder extends Entry {
    override get exists() {
      return [...disk.keys()].some((path) => path.startsWith(`${this.uri}/`));
    }
  }
  return {
    FileSystemFile: NativeFile,
    FileSystemDirectory: NativeFolder,
    FileSystemUploadTask: EventEmitter,
    FileSystemDownloadTask: EventEmitter,
    cacheDirectory: "file:///cache/",
    documentDirectory: "file:///documents/",
    appleSharedContainers: { "group.tavro.kolmira": "file:///group/" },
    async downloadFileAsync(address: string, { uri }: Entry) {
      const answer = await track(fetch(reach(address)));
      if (!answer.ok) throw new Error(`Unable to download a file: response has status ${answer.status}`);
      disk.set(uri, Buffer.from(await answer.arrayBuffer()).toString("base64"));
      return uri;
    },
  };
}

/** The photo library takes only files that are there. */
function albumModule({ disk }: Device) {
  async function create(path: string) {
    if (!disk.has(path)) throw new Error(`${path} does not exist`);
    disk.set(`album ${path.split("/").at(-1)}`, disk.get(path) ?? "");
  }
  const Asset = Object.assign(class {}, { create });
  return { Asset, Album: class {}, Query: class {}, requestPermissionsAsync: GRANTED };
}

const labelIn = (size: object) =>
  sharp(Buffer.from(qrCode(GATEWAY_LABEL)))
    .resize({ ...size, fit: "contain", background: "gray" })
    .jpeg();

/** Gives a photo of the gateway's label. Android's leaves the place in it, whatever the quality. */
function picturePicker({ system, disk }: Device) {
  return async ({ quality }: Loose) => {
    const uri = "file:///cache/ImagePicker/photo.jpeg";
    const photo = labelIn({ width: 300, height: 400 });
    if (system === "android" || quality === 1) photo.withExif(PLACE);
    disk.set(uri, (await photo.toBuffer()).toString("base64"));
    return { assets: [{ uri, fileSize: 1, mimeType: "image/jpeg" }] };
  };
}

/** Whichever picture is opened, it is a large photo of the gateway's label. */
const pictureEditor = (disk: Device["disk"]) => () => {
  let size = { width: 1500, height: 2000 };
  const saveAsync = async () => {
    const uri = "file:///cache/ImageManipulator/drawn.jpg";
    const base64 = (await labelIn(size).toBuffer()).toString("base64");
    disk.set(uri, base64);
    return { uri, base64 };
  };
  return {
    resize(wanted: typeof size) {
      size = wanted;
      return this;
    },
    renderAsync: async () => ({ ...size, saveAsync, release() {} }),
    release() {},
  };
};

/**
 * A player whose every source is 75 seconds long; its time stands still. It asks for a source once: what it has lost, or
 * missed of a live stream while the system had paused it, `play` doesn't bring back.
 */
function videoModule({ soon, reach, track, players }: Device) {
  class VideoPlayer extends EventEmitter {
    status: "loading" | "readyToPlay" | "error" = "loading";
    playing = false;
    currentTime = 0;
    private shouldPlay = false;
    constructor(source: Loose) {
      super();
      players.add(this);
      void this.replaceAsync(source);
    }
    async replaceAsync({ uri }: Loose) {
      this.currentTime = 0;
      this.turn("loading");
      const answer = await track(fetch(reach(uri)));
      void answer.body?.cancel();
      if (answer.ok) soon(() => this.emit("sourceLoad", { duration: 75 }));
      this.turn(answer.ok ? "readyToPlay" : "error");
    }
    private turn(status: typeof this.status) {
      this.status = status;
      soon(() => this.emit("statusChange", { status }));
      this.follow();
    }
    private follow() {
      const isPlaying = this.shouldPlay && this.status === "readyToPlay";
      if (isPlaying === this.playing) return;
      this.playing = isPlaying;
      soon(() => this.emit("playingChange", { isPlaying }));
    }
    play() {
      this.shouldPlay = true;
      this.follow();
    }
    pause() {
      this.shouldPlay = false;
      this.follow();
    }
    release() {
      players.delete(this);
    }
  }
  return { VideoPlayer };
}

export function expoModules(device: Device): Record<string, object> {
  const { disk, system, soon } = device;
  function succeed(this: EventEmitter, { id }: Loose) {
    soon(() => this.emit("ResponseData", { id, success: true }));
  }
  return {
    ...silent(SILENT_OF_EXPO),
    ...(system === "ios" && { ExpoAppleAuthentication: { isAvailableAsync: async () => true } }),
    ExpoApplication: { nativeApplicationVersion: "1.0.0" },
    ExpoCamera: {
      requestCameraPermissionsAsync: GRANTED,
      async scanFromURLAsync() {
        if (system === "android") throw new Error("This phone lacks Google's store");
        return [{ data: GATEWAY_LABEL }];
      },
    },
    ExpoClipboard: { setStringAsync: async () => true },
    ExpoFetchModule: fetchModule(device),
    ExpoImage: {},
    ExpoImageManipulator: { manipulate: pictureEditor(disk) },
    ExpoLocation: {
      hasServicesEnabledAsync: async () => true,
      getForegroundPermissionsAsync: GRANTED,
      requestForegroundPermissionsAsync: GRANTED,
      getCurrentPositionAsync: async () => ({ coords: COORDS }),
    },
    ExpoMediaLibraryNext: albumModule(device),
    ExpoNativeWechat: { registerApp: succeed, isWechatInstalled: succeed, shareWebpage: succeed },
    ExponentImagePicker: { launchImageLibraryAsync: picturePicker(device) },
    ExpoScreenOrientation: {},
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => disk.get(`secret ${key}`) ?? null,
      setValueWithKeyAsync: async (value: string, key: string) => disk.set(`secret ${key}`, value),
      deleteValueWithKeyAsync: async (key: string) => disk.delete(`secret ${key}`),
    },
    ExpoSplashScreen: {},
    ExpoSQLite: databaseModule(device),
    ExpoVideo: videoModule(device),
    FileSystem: fileModule(device),
  };
}
