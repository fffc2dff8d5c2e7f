import type { ResultRecord } from "@/records";

/** One load of one card. */
interface Asker {
  /** Its card is in view. */
  readonly urgent: boolean;
  /** Its card has gone, or has begun a newer load. */
  readonly gone: boolean;
}

interface Job {
  askers: Asker[];
  send(): Promise<ResultRecord>;
  answer: Promise<ResultRecord>;
  settle(result: ResultRecord): void;
}

const AT_A_TIME = 6;
/** A long board builds its cards in batches: a card of a later batch still takes an answer this many milliseconds old. */
const SHARED_FOR = 10_000;
const NOT_SENT = { code: -4 };

const isWanted = ({ askers }: Job) => askers.some(({ gone }) => !gone);
const isUrgent = ({ askers }: Job) => askers.some(({ gone, urgent }) => urgent && !gone);

/** Sends a few requests at a time, those of cards in view first, and one for all cards that ask the same. */
export class RequestQueue {
  private readonly shared = new Map<string, Job>();
  private waiting: Job[] = [];
  private running = 0;

  /** The answer to `send`, which must never reject; `key` tells equal requests. */
  ask<Data>(key: string, asker: Asker, send: () => Promise<ResultRecord<Data>>): Promise<ResultRecord<Data>> {
    const known = this.shared.get(key);
    const job = known && isWanted(known) ? known : this.add(key, send);
    job.askers.push(asker);
    this.advance();
    return job.answer as Promise<ResultRecord<Data>>;
  }

  private add(key: string, send: Job["send"]): Job {
    let settle: Job["settle"] = () => {};
    const answer = new Promise<ResultRecord>((resolve) => {
      settle = resolve;
    });
    const job: Job = { askers: [], send, answer, settle };
    const forget = () => this.shared.get(key) === job && this.shared.delete(key);
    void answer.then(({ code }) => (code === 200 ? setTimeout(forget, SHARED_FOR) : forget()));
    this.shared.set(key, job);
    this.waiting.push(job);
    return job;
  }

  private advance(): void {
    while (this.running < AT_A_TIME) {
      const job = this.waiting.find(isUrgent) ?? this.waiting[0];
      if (!job) return;
      this.waiting = this.waiting.filter((other) => other !== job);
      if (isWanted(job)) void this.run(job);
      else job.settle(NOT_SENT);
    }
  }

  private async run(job: Job): Promise<void> {
    this.running++;
    job.settle(await job.send());
    // The card's follow-up requests get into the queue first, or cards out of sight would take their place.
    setTimeout(() => {
      this.running--;
      this.advance();
    });
  }
}
