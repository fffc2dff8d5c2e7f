import type { ResultRecord } from "@/records";
import { observable } from "../observable";
import { rowsOf } from "../utils/values";
import { LatestRequest } from "./LatestRequest";
import type { RowKey } from "./PageLoader";

/** Answers with the messages sent before that time in epoch seconds, newest first. There is no time while the chat holds none. */
export type FetchOlder<Message> = (before: number | undefined) => Promise<ResultRecord<Message[]>>;

export interface ChatShape<Message> {
  /** When it was sent, as the server counts; nothing for a line such as "进入频道". */
  timeOf: (message: Message) => number | null | undefined;
  /** Where messages have ids: one that is known is not taken again. */
  keyOf?: (message: Message) => RowKey;
  /** Where they have none: whether a message of the history is one that is shown already. */
  isSame?: (shown: Message, fetched: Message) => boolean;
  /** The user's own, which the server has not confirmed: it stays although the history lacks it. */
  isUnsent?: (message: Message) => boolean;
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
  private readonly latest = new LatestRequest(() => this.repeat());
  private unnamed = 0;
  /** Messages may be missing after those that are shown. */
  private isBehind = false;

  constructor(
    private readonly fetchOlder: FetchOlder<Message>,
    private readonly shape: ChatShape<Message>,
    private readonly report: (error: string) => void,
  ) {}

  reload = () => this.askNewest();
  refresh = () => this.askNewest();
  /** For what was said while the line was down. */
  catchUp = () => this.askNewest(true);
  resume = () => this.latest.cutOff && this.repeat();
  cancel = () => this.latest.cancel();

  loadOlder = async (): Promise<void> => {
    const { loading, ended } = this.state.get();
    if (loading) return;
    if (this.isBehind) return this.askNewest();
    if (!ended) await this.askNext();
  };

  /** Under the key of the one that it comes `instead` of, so that a picture in it stays drawn. */
  add = (message: Message, instead?: Message): boolean => {
    const { entries } = this.state.get();
    const old = entries.find((entry) => entry.message === instead);
    const others = entries.filter((entry) => entry !== old);
    const { key } = old ?? this.entryOf(message);
    if (others.some((entry) => entry.key === key)) return false;
    this.set({ entries: [...others, { key, message }] });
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

  remove = (matches: (message: Message) => boolean): void => {
    this.set({ entries: this.state.get().entries.filter(({ message }) => !matches(message)) });
  };

  private repeat = () => (this.isBehind ? this.askNewest(true) : this.askNext(true));

  private askNewest(quiet = false): Promise<void> {
    const { entries } = this.state.get();
    const asked = new Set(entries.filter(({ message }) => !this.shape.isUnsent?.(message)).map(({ key }) => key));
    this.isBehind = entries.length > 0;
    return this.ask(undefined, (page) => this.receiveNewest(page, asked), quiet);
  }

  private askNext(quiet = false): Promise<void> {
    const oldest = this.oldestTime(this.state.get().entries);
    // The last page may have ended within a second, so that second is asked for again.
    return this.askOlder(oldest && oldest + 1, quiet);
  }

  /** `receive` is given the page oldest first. Nothing shows that a quiet question is on its way, or that it failed. */
  private ask(before: number | undefined, receive: (page: Message[]) => void, quiet: boolean): Promise<void> {
    if (!quiet) this.set({ loading: true, error: undefined });
    return this.latest.send(this.fetchOlder(before), ({ data, error }) => {
      const isAwaited = this.state.get().loading;
      this.set({ loading: false, error });
      if (!error) receive([...rowsOf(data)].reverse());
      else if (isAwaited) this.report(error);
    });
  }

  private askOlder(before: number | undefined, quiet = false): Promise<void> {
    const oldest = this.oldestTime(this.state.get().entries);
    const receive = (page: Message[]) => {
      const { placed, others } = this.place(page);
      const entries = [...placed, ...others];
      const isStuck = this.oldestTime(entries) === oldest;
      const goesOn = page.length > 0 && isStuck && before !== oldest;
      // A short page is not the last. One that leads no further back is, or it would be asked for without end.
      this.set({ entries, loading: goesOn, ended: !goesOn && (page.length === 0 || isStuck) });
      if (goesOn) void this.askOlder(oldest);
    };
    return this.ask(before, receive, quiet);
  }

  /** `asked` are the keys of what had been sent when the request went out: the answer may know nothing of the rest. */
  private receiveNewest(page: Message[], asked: ReadonlySet<string>): void {
    const { entries: shown, ended } = this.state.get();
    this.isBehind = false;
    if (page.length === 0) {
      this.set({ ended: true });
      return;
    }

    const { placed, others } = this.place(page);
    // A page that begins with an unknown message may leave a hole before it: the older ones are then fetched anew.
    const joint = shown.findIndex(({ key }) => key === placed[0]?.key);
    const older = others.filter((entry) => shown.indexOf(entry) < joint);
    const newer = others.slice(older.length).filter(({ key }) => !asked.has(key));
    this.set({ entries: [...older, ...placed, ...newer], ended: ended && joint >= 0 });
  }

  /** Makes entries of a page, under their old keys where they are shown already. `others` are shown, but not in it. */
  private place(page: Message[]) {
    const others = [...this.state.get().entries];
    const placed = page.map((message) => {
      const { key } = this.entryOf(message);
      const index = others.findIndex((shown) => shown.key === key || this.shape.isSame?.(shown.message, message));
      const [known] = index < 0 ? [] : others.splice(index, 1);
      return { key: known?.key ?? key, message };
    });
    return { placed, others };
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
