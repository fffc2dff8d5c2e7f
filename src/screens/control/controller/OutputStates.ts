import { Constants, observable } from "@/common";

const { CLOSE, OPEN, OPENING, CLOSING } = Constants.SWITCH_STATUS_CODE;

/** Names an output of the controller; records call it `route`. */
type Output = number | string;
/** A `SWITCH_STATUS_CODE`; nothing for an output that has never had a state. */
export type Status = number | null | undefined;
type Listed = readonly { route: Output; open_status?: Status }[];

/** A state, and its place in the order in which things happened. */
interface Dated {
  status: Status;
  moment: number;
}

export const isBusy = (status: Status) => status === OPENING || status === CLOSING;
export const isOn = (status: Status) => status === OPEN || status === OPENING;

/**
 * The switch states of one controller's outputs. For each it keeps what was last heard from outside and the user's last
 * command, and shows the newer of the two. So nothing is ever "restored": a refused command is only forgotten.
 */
export class OutputStates {
  private readonly heard = new Map<string, Dated>();
  private readonly commands = new Map<string, Dated>();
  private readonly changes = observable(0);
  private clock = 0;

  readonly subscribe = this.changes.subscribe;

  statusOf(output: Output): Status {
    const heard = this.heard.get(String(output));
    const command = this.commands.get(String(output));
    return command && command.moment > (heard?.moment ?? 0) ? command.status : heard?.status;
  }

  /** Call it before asking, and give the answer to the returned function: an answer is as old as its question. */
  beginLoad(): (buttons: Listed) => void {
    const moment = ++this.clock;
    return (buttons) => this.hear(buttons, moment);
  }

  /** Copies of unknown age: they count only for outputs of which nothing was heard. */
  assume(buttons: Listed): void {
    this.hear(buttons, 0);
  }

  /** The device has reported. */
  settle(output: Output, open_status: number): void {
    this.hear([{ route: output, open_status }], ++this.clock);
  }

  /** Sends an output that is not busy to its other state. `send` says whether the server took the command. */
  async switch(output: Output, send: (target: number) => Promise<unknown>): Promise<void> {
    const status = this.statusOf(output);
    if (isBusy(status)) return;
    // In doubt, off: only what is known to be closed is opened.
    const target = status === CLOSE ? OPEN : CLOSE;
    const command = { status: target === OPEN ? OPENING : CLOSING, moment: ++this.clock };
    this.commands.set(String(output), command);
    this.announce();

    const taken = await send(target);
    if (taken || this.commands.get(String(output)) !== command) return;
    this.commands.delete(String(output));
    this.announce();
  }

  private hear(buttons: Listed, moment: number): void {
    for (const { route, open_status } of buttons) {
      const before = this.heard.get(String(route));
      if (!before || before.moment < moment) this.heard.set(String(route), { status: open_status, moment });
    }
    this.announce();
  }

  private announce(): void {
    this.changes.set(this.changes.get() + 1);
  }
}
