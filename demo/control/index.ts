import type { IncomingHttpHeaders } from "node:http";
import { type AnswerRule, fits } from "./answers";

export interface LogEntry {
  n: number;
  time: number;
  /** "FRAME" for a socket frame. */
  method: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: unknown;
  user_id: string | null;
  /** Null until answered. */
  status: number | null;
  /** Present when a prepared answer chose the status. */
  prepared?: true;
}

export interface OutboxEntry {
  n: number;
  time: number;
  kind: string;
  body: unknown;
}

export interface State {
  token_lifetime_s: number;
  reaction_ms: number | null;
  sockets: "open" | "refuse_login" | "refuse";
}

const LOG_LENGTH = 5000;

/** What the control side knows between two resets: clock, state, log, prepared answers and outbox. */
export class Control {
  readonly state: State = { token_lifetime_s: 7200, reaction_ms: 1000, sockets: "open" };
  readonly log: LogEntry[] = [];
  readonly rules: (AnswerRule & { id: number })[] = [];
  readonly outbox: OutboxEntry[] = [];
  private clockOffset = 0;
  private serial = 0;

  constructor(now?: number) {
    if (now !== undefined) this.setClock(now);
  }

  now() {
    return Date.now() + this.clockOffset;
  }

  setClock(now: number) {
    this.clockOffset = now - Date.now();
  }

  record(request: Omit<LogEntry, "n" | "time" | "status">) {
    const entry: LogEntry = { n: ++this.serial, time: this.now(), ...request, status: null };
    if (this.log.push(entry) > LOG_LENGTH) this.log.shift();
    return entry;
  }

  /** Notes something that would have left the machine, such as a text message. */
  post(kind: string, body: unknown) {
    this.outbox.push({ n: ++this.serial, time: this.now(), kind, body });
  }

  addRule(rule: AnswerRule) {
    const stored = { id: ++this.serial, times: 1, ...rule };
    this.rules.push(stored);
    return stored;
  }

  /** The oldest prepared answer that fits, used up once. */
  takeRule(method: string, path: string, query: URLSearchParams) {
    const rule = this.rules.find((candidate) => fits(candidate, method, path, query));
    if (rule?.times && --rule.times === 0) this.rules.splice(this.rules.indexOf(rule), 1);
    return rule;
  }
}
