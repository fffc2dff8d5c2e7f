import { devicesAround, farmsAround, LatestRequest, message, observable, readMapCache, writeMapCache } from "@/common";
import type { MapRegion } from "@/components/map";
import type { ResultRecord } from "@/records";
import {
  addPoints,
  isCloseView,
  type Kind,
  NO_POINTS,
  type Points,
  pointsIn,
  replacePoints,
  wasAskedFor,
} from "./points";
import { pointsFrom, textsOf } from "./storedPoints";

/** Phones are sent all points as one text at every render, so merges that come closer than this are drawn as one. */
const DRAW_PAUSE = 200;
/** One write serves both answers of a view. */
const WRITE_DELAY = 500;

/** All farms and devices that a user has come across on the map, in this run and in earlier ones. */
export class GlobalPoints {
  readonly drawn = observable(NO_POINTS);

  private points = NO_POINTS;
  private stored = NO_POINTS;
  private isRestored = false;
  /** Counts what makes the answers on their way too old to remove anything. */
  private moves = 0;
  /** The last view, while an answer for it is missing. */
  private unanswered?: MapRegion;
  private readonly newest = new LatestRequest(() => this.resume());
  private drawPause?: ReturnType<typeof setTimeout>;
  private writeDelay?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly userID: string,
    /** The keys of the points that the map shows at present. */
    private readonly visibleKeys: () => Promise<string[]>,
  ) {}

  async restore(): Promise<void> {
    const { points, complaint } = await readMapCache(this.userID)
      .then(pointsFrom)
      .catch(() => ({ points: NO_POINTS, complaint: "resotre failed" }));
    // The user has cleared the cache while it was read.
    if (this.isRestored) return;
    message(complaint);
    // Or the same complaint would greet the user at every start.
    if (complaint) void this.write(points);
    this.stored = points;
    this.isRestored = true;
    this.put(points);
  }

  /** The camera is on its way. */
  noteMove(): void {
    this.moves++;
  }

  /** Asks for what lies around a view and merges each answer when it comes. What was cut off is asked for again. */
  async update(region: MapRegion): Promise<void> {
    if (!this.isRestored) return;
    this.noteMove();
    this.unanswered = region;
    await this.newest.send(this.ask(region), () => {});
  }

  /** Asks again for the last view, unless its points have come. */
  async resume(): Promise<void> {
    if (this.unanswered) await this.update(this.unanswered);
  }

  /** Writes the cache now, if it is behind. */
  async store(): Promise<void> {
    clearTimeout(this.writeDelay);
    if (this.points !== this.stored) await this.write(this.points);
  }

  /** Asks nothing by itself any more, and writes the cache. */
  async close(): Promise<void> {
    this.newest.cancel();
    await this.store();
  }

  /** Forgets all points; whoever asks for it has emptied the cache. */
  reset(): void {
    this.isRestored = true;
    this.stored = NO_POINTS;
    this.put(NO_POINTS);
  }

  /** Both answers, or the one that failed. */
  private async ask(region: MapRegion): Promise<ResultRecord> {
    const answers = await Promise.all([
      this.take("device", devicesAround(region), region),
      this.take("farm", farmsAround(region), region),
    ]);
    const failure = answers.find(({ code }) => code !== 200);
    if (!failure && this.unanswered === region) this.unanswered = undefined;
    return failure ?? { code: 200 };
  }

  private async take(kind: Kind, asking: Promise<ResultRecord>, region: MapRegion): Promise<ResultRecord> {
    const move = this.moves;
    const answer = await asking;
    if (answer.code === 200) await this.merge(kind, answer.data, region, move);
    return answer;
  }

  private async merge(kind: Kind, data: unknown, region: MapRegion, move: number): Promise<void> {
    const answer = pointsIn(kind, data);
    const mayReplace = () => isCloseView(region) && move === this.moves;
    const visible = mayReplace() ? await this.visibleKeys() : [];
    if (mayReplace()) {
      const shown = visible.flatMap((key) => this.points.get(key) ?? []);
      const expected = shown.filter((point) => point.kind === kind && wasAskedFor(region, point));
      return this.put(replacePoints(this.points, answer, expected));
    }

    const grown = addPoints(this.points, answer);
    if (grown === this.points) return;
    this.put(grown);
    clearTimeout(this.writeDelay);
    this.writeDelay = setTimeout(() => void this.store(), WRITE_DELAY);
  }

  private put(points: Points): void {
    this.points = points;
    if (this.drawPause !== undefined || points === this.drawn.get()) return;
    this.drawn.set(points);
    this.drawPause = setTimeout(() => {
      this.drawPause = undefined;
      this.put(this.points);
    }, DRAW_PAUSE);
  }

  private async write(points: Points): Promise<void> {
    try {
      await writeMapCache(this.userID, textsOf(points));
      this.stored = points;
    } catch (error) {
      console.warn("The points of the map could not be stored.", error);
    }
  }
}
