import { setTimeout as wait } from "node:timers/promises";
import { Control } from "./control";
import { Sockets } from "./socket";
import { Storage } from "./storage";
import { Tokens } from "./tokens";
import { World } from "./world";
import type { WorldOptions } from "./world/setting";

export type ResetOptions = Partial<Pick<WorldOptions, "seed" | "size" | "now">>;

export interface DemoOptions extends ResetOptions, Pick<WorldOptions, "changes" | "unexplained"> {
  /** Any free port when left out. */
  port?: number;
  host?: string;
  /** The address written into picture and page links. */
  origin?: string;
  /** The folder of the exported browser build. */
  app?: string;
}

/** What one service holds. A reset replaces `world`, `control` and `storage`, so nobody should hold on to them. */
export class Demo {
  origin = "";
  world!: World;
  control!: Control;
  storage!: Storage;
  readonly sockets = new Sockets();
  readonly tokens = new Tokens(this);

  constructor(readonly options: DemoOptions) {}

  /** A fresh world; what is not given is as at the start of the process. */
  reset({
    seed = this.options.seed ?? 1,
    size = this.options.size ?? "normal",
    now = this.options.now,
  }: ResetOptions = {}) {
    this.control = new Control(now);
    const { changes, unexplained } = this.options;
    this.world = new World({ seed, size, now: now ?? Date.now(), origin: this.origin, changes, unexplained });
    this.storage = new Storage();
    this.tokens.reset();
    this.sockets.close();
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
