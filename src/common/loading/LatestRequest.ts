import type { ResultRecord } from "@/records";
import { risksSession } from "../request/authorized";
import { isOutOfReach } from "../request/result";

/** The answer, with `error` set to a text for the user when it is a failure. */
export type Outcome<Data> = { data?: Data; error?: string };

const FAILED = "加载失败";

/**
 * The pauses before a request that was cut off is repeated: it goes out again 2, 5, 10, 20 and 40 s after it failed.
 * A longer loss ends the socket too, and that tells when the line is back. Each pause is up to twice as long by chance:
 * when the service restarts, all phones have lost it in the same moment, and would else ask again in the same moments.
 */
const PAUSES = [2, 3, 5, 10, 20];

/** Hands on the answer to the newest request only, in whatever order the answers arrive. */
export class LatestRequest {
  /** The answer to the newest request is still to come. */
  underWay = false;
  /** The newest request has ended without reaching the server, and may go out again by itself. */
  cutOff = false;
  private newest = 0;
  private turn = 0;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private waiting: (() => void)[] = [];

  /** `repeat` asks again, by `send`, for what was cut off; without it nothing is repeated. */
  constructor(private readonly repeat?: () => unknown) {}

  /** Ends with the answer, or with that to a newer request: a button must not stay locked for an answer that is late. */
  send<Data>(request: Promise<ResultRecord<Data>>, onOutcome: (outcome: Outcome<Data>) => void): Promise<void> {
    const ticket = this.begin();
    return new Promise((resolve, reject) => {
      this.waiting.push(resolve);
      void this.receive(ticket, request, onOutcome)
        .catch(reject)
        .then(() => ticket === this.newest && this.wake());
    });
  }

  private async receive<Data>(
    ticket: number,
    request: Promise<ResultRecord<Data>>,
    onOutcome: (outcome: Outcome<Data>) => void,
  ): Promise<void> {
    const turn = this.turn;
    // Only a repetition takes the next, longer pause. Whatever else asks starts with the first one again.
    this.turn = 0;
    const { code, msg, data } = await request.catch((fault) => {
      // A loader that trips over an odd answer is a fault to report, but it must not leave a spinner turning for ever.
      if (ticket === this.newest) this.end({ error: FAILED }, onOutcome);
      throw fault;
    });
    if (ticket !== this.newest) return;
    this.cutOff = this.repeat !== undefined && isOutOfReach(code);
    if (this.cutOff) this.repeatLater(turn);
    // A further page that is asked for on this answer belongs to the same attempt: else one that never comes would be
    // asked for without end.
    this.turn = turn;
    this.end(code === 200 ? { data: data ?? undefined } : { error: msg || FAILED }, onOutcome);
    this.turn = 0;
  }

  /** Drops the answer that is on its way, and repeats nothing any more. */
  cancel(): void {
    this.begin();
    this.underWay = false;
    this.wake();
  }

  private wake(): void {
    for (const resolve of this.waiting.splice(0)) resolve();
  }

  private begin(): number {
    clearTimeout(this.timer);
    this.underWay = true;
    this.cutOff = false;
    return ++this.newest;
  }

  private end<Data>(outcome: Outcome<Data>, onOutcome: (outcome: Outcome<Data>) => void): void {
    this.underWay = false;
    onOutcome(outcome);
  }

  private repeatLater(turn: number): void {
    const pause = PAUSES[turn];
    if (!this.repeat || pause === undefined) return;
    const delay = pause * 1000 * (1 + Math.random());
    this.timer = setTimeout(() => {
      // Nobody has touched anything: that must not sign them out. The user asks again, or the socket tells of the line.
      if (risksSession()) return;
      this.turn = turn + 1;
      this.repeat?.();
    }, delay);
  }
}
