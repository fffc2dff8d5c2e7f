import type { ResultRecord } from "@/records";
import { observable } from "../observable";
import { rowsOf } from "../utils/values";
import { LatestRequest } from "./LatestRequest";
import type { RowKey } from "./PageLoader";

/** Answers with the messages sent before that time, newest first. There is no time while the chat holds none. */
export type FetchOlder<Message> = (before: number | undefined) => Promise<ResultRecord<Message[]>>;

export interface ChatShape<Message> {
  /** When it was sent, as the server counts; nothing for a line such as "进入频道". */
  timeOf: (message: Message) => number | null | undefined;
  /** Where messages have ids: one that is known is not taken again. */
  keyOf?: (message: Message) => RowKey;
}

export interface ChatEntry<Message> {
  key: string;
  message: Message;
}

interface ChatState<Message> {
  /** Oldest first. */
  entries: ChatEntry<Message>[];
  loading: boolean;
  ended: boolean;
  error?: string;
}

/** The messages of one conversation: history grows at the front, page by page, and live ones join at the end. */
export class ChatLoader<Message> {
  readonly state = observable<ChatState<Message>>({ entries: [], loading: true, ended: false });
  private readonly latest = new LatestRequest();
  private unnamed = 0;

  constructor(
    private readonly fetchOlder: FetchOlder<Message>,
    private readonly shape: ChatShape<Message>,
    private readonly report: (error: string) => void,
  ) {}

  reload = () => this.ask();
  refresh = this.reload;
  resume = () => this.latest.cutOff && this.loadOlder();
  cancel = () => this.latest.cancel();

  loadOlder = async (): Promise<void> => {
    const { loading, ended } = this.state.get();
    if (!loading && !ended) await this.ask();
  };

  add = (message: Message): boolean => {
    const { entries } = this.state.get();
    const entry = this.entryOf(message);
    if (entries.some(({ key }) => key === entry.key)) return false;
    this.set({ entries: [...entries, entry] });
    return true;
  };

  updateNewest = (matches: (message: Message) => boolean, patch: Partial<Message>): boolean => {
    const { entries } = this.state.get();
    const found = entries.filter(({ message }) => matches(message)).at(-1);
    if (!found) return false;
    const patched = { key: found.key, message: { ...found.message, ...patch } };
    this.set({ entries: entries.map((entry) => (entry === found ? patched : entry)) });
    return true;
  };

  private ask(): Promise<void> {
    const before = this.oldestTime(this.state.get().entries);
    this.set({ loading: true, error: undefined });
    return this.latest.send(this.fetchOlder(before), ({ data, error }) => {
      if (!error) return this.receive(rowsOf(data), before);
      this.set({ loading: false, error });
      this.report(error);
    });
  }

  private receive(page: readonly Message[], before: number | undefined): void {
    const older = page.map((message) => this.entryOf(message)).reverse();
    // What arrived live while the page was on its way may be in the page too, which knows its place better.
    const entries = [...new Map([...older, ...this.state.get().entries].map((entry) => [entry.key, entry])).values()];
    // A short page is not the last. One that leads no further back is, or it would be asked for without end.
    const ended = page.length === 0 || this.oldestTime(entries) === before;
    this.set({ entries, loading: false, ended });
  }

  private oldestTime(entries: ChatEntry<Message>[]): number | undefined {
    return entries.map(({ message }) => this.shape.timeOf(message)).find((time) => time != null);
  }

  private entryOf(message: Message): ChatEntry<Message> {
    return { key: String(this.shape.keyOf?.(message) ?? `#${++this.unnamed}`), message };
  }

  private set(change: Partial<ChatState<Message>>): void {
    this.state.set({ ...this.state.get(), ...change });
  }
}
