import { observable } from "@/common/observable";
import type { BarrageEntry } from "@/records";

/** Which text runs on which track, and which ones wait. It knows nothing of time: the moving texts report to it. */
export class BarrageTracks {
  /** Oldest first. */
  readonly running = observable<readonly BarrageEntry[]>([]);
  private waiting: string[] = [];
  private count = 0;
  private enabled = true;

  constructor(private readonly numberOfLines: number) {}

  /** Starts a text on the topmost track that has room, or lets it wait. */
  add(title: string): void {
    if (!this.enabled) return;
    const isOpen = (line: number) => this.running.get().every((entry) => entry.indexOfLine !== line || entry.isFree);
    const line = [...Array(this.numberOfLines).keys()].find(isOpen);
    if (line === undefined) this.waiting.push(title);
    else this.start(title, line);
  }

  /** The entry has come far enough in: the first waiting text follows it. */
  free(entry: BarrageEntry): void {
    if (entry.isFree || !this.running.get().includes(entry)) return;
    entry.isFree = true;
    const next = this.waiting.shift();
    if (next !== undefined) this.start(next, entry.indexOfLine);
  }

  /** By identity, since the entries of two overlays may have the same id. */
  remove(entry: BarrageEntry): void {
    if (!this.running.get().includes(entry)) return;
    this.free(entry);
    this.running.set(this.running.get().filter((other) => other !== entry));
  }

  enable(): void {
    this.enabled = true;
  }

  disable(): void {
    this.enabled = false;
    this.waiting = [];
    this.running.set([]);
  }

  private start(title: string, indexOfLine: number): void {
    this.count += 1;
    this.running.set([...this.running.get(), { id: `danmu${this.count}`, title, indexOfLine, isFree: false }]);
  }
}
