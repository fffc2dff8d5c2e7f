import { chance } from "./random";
import { startOfDay } from "./time";

export interface WorldOptions {
  seed: number;
  size: "normal" | "large";
  /** The moment of the reset in milliseconds. */
  now: number;
  origin: string;
  /** Fields laid over seeded farms, lands, devices, boards and land warnings, by their ids: what only tests need. */
  changes?: Record<string, object>;
  /** Types that the dictionaries do not explain. */
  unexplained?: { dataTypes: number[]; deviceTypes: number[] };
}

/** What every seed function can lean on: the clock of the reset, chance, ids and addresses. */
export class Setting {
  /** The moment of the reset in whole seconds; seeded records are dated from it. */
  readonly seededAt: number;
  readonly large: boolean;
  private readonly serials = new Map<string, number>();

  constructor(readonly options: WorldOptions) {
    this.seededAt = Math.floor(options.now / 1000);
    this.large = options.size === "large";
  }

  /** Midnight of the seeded day, or of a day so many later. */
  day(daysLater = 0) {
    return startOfDay(this.seededAt, daysLater);
  }

  /** A moment between midnight (0) and the reset (1), so that it lies today whatever the hour. */
  today(share: number) {
    return Math.floor(this.day() + (this.seededAt - this.day()) * share);
  }

  /** The same number from 0 up to 1 for the same words and seed. */
  chance(...words: (string | number)[]) {
    return chance(this.options.seed, ...words);
  }

  /** The id of a record made while the service runs: Fn1, Fn2, … */
  newId(letter: string) {
    const serial = (this.serials.get(letter) ?? 0) + 1;
    this.serials.set(letter, serial);
    return `${letter}n${serial}`;
  }

  /** A seeded table with the changes that were asked for. */
  protected changed<Row extends object>(table: Map<string, Row>) {
    for (const [id, fields] of Object.entries(this.options.changes ?? {})) Object.assign(table.get(id) ?? {}, fields);
    return table;
  }

  /** The address of a drawn picture ("farm-F1.jpg") or of the clip ("film.mp4"). */
  media(name: string) {
    return `${this.options.origin}/oss/demo/${name}`;
  }
}
