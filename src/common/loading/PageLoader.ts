import type { PagedListRecord, ResultRecord } from "@/records";
import { observable } from "../observable";
import { LatestRequest } from "./LatestRequest";

/** A plain list counts as the only page. */
type Page<Row> = Partial<PagedListRecord<Row>> | Row[];
export type FetchPage<Row> = (page_no: number) => Promise<ResultRecord<Page<Row>>>;

/** A row without a key is never taken for another. */
export type RowKey = string | number | null | undefined;

type Step = "reload" | "refresh" | "more";

interface PagingState<Row> {
  rows: Row[];
  nextPage: number;
  totalPages: number;
  running?: Step;
  failure?: { step: Step; text: string };
}

/** The rows of one query, page by page. */
export class PageLoader<Row> {
  readonly state = observable<PagingState<Row>>({ rows: [], nextPage: 0, totalPages: 1, running: "reload" });
  private readonly latest = new LatestRequest(() => this.repeat());
  private pageSize = 1;
  /** The rows may be out of date, and the first pages have not been read again since. */
  private isBehind = false;
  /** Rows that are still shown, but no longer among those that the server lists. */
  private readonly unlisted = new Set<RowKey>();

  constructor(
    private readonly fetchPage: FetchPage<Row>,
    private readonly keyOf: (row: Row) => RowKey,
    private readonly report: (error: string) => void,
  ) {}

  /** All shown pages, so that the reader of a long list keeps their place. */
  reload = () => this.ask("reload");
  /** Only the first page, for a pull: its reader is at the top. */
  refresh = () => this.ask("refresh");
  resume = () => this.latest.cutOff && this.repeat();
  cancel = () => this.latest.cancel();

  catchUp = (): void => {
    this.isBehind = true;
    const { running, failure } = this.state.get();
    // A next page goes first: the reader is at the end and waits for it.
    if (running === "more") return;
    if (failure?.step === "more") void this.ask("more", true);
    else if (running) void this.ask(running);
    else void this.readAgain(this.state.get().nextPage, (error) => this.fail("reload", error));
  };

  async loadMore(): Promise<void> {
    const { running, nextPage, totalPages } = this.state.get();
    if (!running && nextPage < totalPages) await this.ask("more");
  }

  async retry(): Promise<void> {
    const { failure } = this.state.get();
    if (failure) await this.ask(failure.step);
  }

  private repeat(): void {
    if (this.state.get().failure?.step === "more") void this.ask("more", true);
    else this.catchUp();
  }

  update(key: RowKey, patch: Partial<Row>): void {
    this.change(this.state.get().rows.map((row) => (this.keyOf(row) === key ? { ...row, ...patch } : row)));
  }

  putFirst(row: Row): void {
    this.change([row, ...this.state.get().rows.filter((other) => this.keyOf(other) !== this.keyOf(row))]);
  }

  putLast(row: Row): void {
    // Its place on the server may be on a page not yet read, so it must not count among the rows that were.
    this.unlisted.add(this.keyOf(row));
    this.change(this.withoutRepeats([...this.state.get().rows, row]));
  }

  remove(keys: readonly RowKey[]): void {
    const { rows: before, nextPage, totalPages, running } = this.state.get();
    const rows = before.filter((row) => !keys.includes(this.keyOf(row)));
    const hasMore = nextPage < totalPages;
    const listed = rows.filter((row) => !this.unlisted.has(this.keyOf(row))).length;
    // On the server the later rows have moved up into pages that were already read: go back to the first such page.
    this.set({ rows, nextPage: hasMore ? Math.min(nextPage, Math.floor(listed / this.pageSize)) : nextPage });
    if (running) void this.ask(running);
    else if (this.latest.underWay) this.catchUp();
    else if (rows.length === 0) void this.loadMore();
  }

  private change(rows: Row[]): void {
    const { running } = this.state.get();
    this.set({ rows });
    // A first page already on its way may know nothing of the change and would undo it.
    if (running !== "more" && this.latest.underWay) this.catchUp();
  }

  unlist(keys: readonly RowKey[]): void {
    for (const key of keys) this.unlisted.add(key);
    this.remove([]);
  }

  private ask(step: Step, quiet = false): Promise<void> {
    this.set({ running: step, failure: undefined });
    const fail = (error: string) => {
      this.fail(step, error);
      if (!quiet) this.report(error);
    };
    if (step !== "more") return this.readAgain(step === "refresh" ? 1 : this.state.get().nextPage, fail);

    const page_no = this.state.get().nextPage;
    return this.latest.send(this.fetchPage(page_no), ({ data, error }) => {
      if (error) return fail(error);
      const { received, ...place } = this.parse(page_no, data);
      this.set({ rows: this.withoutRepeats([...this.state.get().rows, ...received]), ...place, running: undefined });
      if (this.isBehind) this.catchUp();
    });
  }

  /** Reads so many pages from the first one on, and only then puts their rows in the place of all others. */
  private async readAgain(pages: number, fail: (error: string) => void, read: Row[] = [], page_no = 0): Promise<void> {
    let others: Promise<void> | undefined;
    await this.latest.send(this.fetchPage(page_no), ({ data, error }) => {
      if (error) return fail(error);
      const { received, ...place } = this.parse(page_no, data);
      const rows = [...read, ...received];
      if (place.nextPage < Math.min(pages, place.totalPages))
        others = this.readAgain(pages, fail, rows, place.nextPage);
      else this.replace(rows, place);
    });
    await others;
  }

  private parse(page_no: number, page: Page<Row> = []) {
    const {
      data_list,
      total_page,
      current_index = page_no,
    } = Array.isArray(page) ? { data_list: page, total_page: 1 } : page;
    const received = Array.isArray(data_list) ? data_list.filter((row) => row != null) : [];
    this.pageSize = Math.max(this.pageSize, received.length);
    return {
      received,
      // The server says which page this was; one that lags behind must not have the same page asked for ever.
      nextPage: Math.max(page_no, Number(current_index) || 0) + 1,
      totalPages: Number(total_page) || 0,
    };
  }

  private replace(rows: Row[], place: Pick<PagingState<Row>, "nextPage" | "totalPages">): void {
    this.isBehind = false;
    this.unlisted.clear();
    this.set({ rows: this.withoutRepeats(rows), ...place, running: undefined, failure: undefined });
  }

  private fail(step: Step, text: string): void {
    this.set({ running: undefined, failure: { step, text } });
  }

  /** A row that came twice keeps its first place and takes its newer content. */
  private withoutRepeats(rows: Row[]): Row[] {
    return [...new Map(rows.map((row) => [this.keyOf(row) ?? Symbol(), row])).values()];
  }

  private set(change: Partial<PagingState<Row>>): void {
    this.state.set({ ...this.state.get(), ...change });
  }
}
