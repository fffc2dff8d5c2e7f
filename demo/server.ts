import { once } from "node:events";
import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { setTimeout as wait } from "node:timers/promises";
import { Control } from "./control";
import { dispatch } from "./http/dispatch";
import { Sockets } from "./socket";
import { Storage } from "./storage";
import { Tokens } from "./tokens";
import { World } from "./world";
import type { WorldOptions } from "./world/setting";

export type ResetOptions = Partial<Pick<WorldOptions, "seed" | "size" | "now">>;

interface DemoOptions extends ResetOptions {
  /** Any free port when left out. */
  port?: number;
  host?: string;
  /** The address written into picture and page links. */
  origin?: string;
  /** The folder of the exported browser build. */
  app?: string;
}

/** One running service. A reset replaces `world`, `control` and `storage`, so nobody should hold on to them. */
export class Demo {
  origin = "";
  world!: World;
  control!: Control;
  storage!: Storage;
  readonly sockets = new Sockets(this);
  readonly tokens = new Tokens(this);
  // An idle connection stays open: a busy client may send on it just as it is being closed, and get a reset.
  private readonly server = createServer({ keepAliveTimeout: 0 }, (request, response) =>
    dispatch(this, request, response),
  );

  constructor(readonly options: DemoOptions) {}

  async start() {
    const { port = 0, host = "127.0.0.1", origin } = this.options;
    this.server.on("upgrade", (request, stream, head) => this.sockets.accept(request, stream, head));
    await once(this.server.listen(port, host), "listening");
    this.origin = origin ?? `http://${host}:${(this.server.address() as AddressInfo).port}`;
    this.reset();
  }

  /** A fresh world; what is not given is as at the start of the process. */
  reset({
    seed = this.options.seed ?? 1,
    size = this.options.size ?? "normal",
    now = this.options.now,
  }: ResetOptions = {}) {
    this.control = new Control(now);
    this.world = new World({ seed, size, now: now ?? Date.now(), origin: this.origin });
    this.storage = new Storage();
    this.tokens.reset();
    this.sockets.close();
  }

  async stop() {
    this.sockets.stop();
    this.server.close();
    this.server.closeAllConnections();
    await once(this.server, "close");
  }

  /** The service's clock in milliseconds. */
  now() {
    return this.control.now();
  }

  /** Runs a reaction after the usual delay (or a multiple of it); a reset or `reaction_ms: null` drops it. */
  later(work: () => void, reactions = 1) {
    const { world } = this;
    const delay = this.control.state.reaction_ms;
    if (delay === null) return;
    wait(delay * reactions, undefined, { ref: false })
      .then(() => this.world === world && work())
      .catch(console.error);
  }
}

export async function startDemo(options: DemoOptions = {}) {
  const demo = new Demo(options);
  await demo.start();
  return demo;
}
