import type { ResultRecord } from "@/records";

/** The answer, with `error` set to a text for the user when it is a failure. */
export type Outcome<Data> = { data?: Data; error?: string };

/** Hands on the answer to the newest request only, in whatever order the answers arrive. */
export class LatestRequest {
  private newest = 0;

  async send<Data>(request: Promise<ResultRecord<Data>>, onOutcome: (outcome: Outcome<Data>) => void): Promise<void> {
    const ticket = ++this.newest;
    const { code, msg, data } = await request;
    if (ticket === this.newest) onOutcome(code === 200 ? { data: data ?? undefined } : { error: msg || "加载失败" });
  }

  /** Drops the answer that is on its way. */
  cancel(): void {
    this.newest++;
  }
}
