import { type EspTouchMessage, GUIDE } from "./espTouch";
import { Sender } from "./Sender";
import { CAST, type Cast, type OpenSocket, OUTCOME } from "./types";

const TARGET_PORT = 7001;
const ANSWER_PORT = 18266;
const FILLER = 0x31;

const PACKET_MS = 8;
const MOST_AT_ONCE = 3;
const GUIDE_MS = 2000;
const ROUND_MS = 6000;
const SENDING_MS = 45_000;
const ATTEMPT_MS = 60_000;

/** Each round is the guide and then the datum, which goes on where it was left. A group is never split. */
function* packetsOf({ datum }: EspTouchMessage, cast: Cast, elapsed: () => number) {
  let bytesSent = 0;
  for (let group = 0; ; group++) {
    const lengths = elapsed() % ROUND_MS < GUIDE_MS ? GUIDE : (datum[bytesSent++ % datum.length] ?? []);
    const n = 1 + (group % 100);
    const address = cast === CAST.broadcast ? "255.255.255.255" : `234.${n}.${n}.${n}`;
    for (const length of lengths) yield { bytes: new Uint8Array(length).fill(FILLER), address };
  }
}

/** Sends the message over and over, until its time is up or the returned function is called. */
function keepSending(message: EspTouchMessage, cast: Cast, open: OpenSocket): () => void {
  const start = performance.now();
  const elapsed = () => performance.now() - start;
  const packets = packetsOf(message, cast, elapsed);
  const sender = new Sender(open);
  let slotsPassed = 0;
  let isBusy = false;
  let isStopped = false;

  // Timers fire only once a frame, so each tick sends what the clock says is due.
  const timer = setInterval(async () => {
    if (elapsed() >= SENDING_MS) return stop();
    if (isBusy) return;
    const slots = Math.floor(elapsed() / PACKET_MS);
    const due = Math.min(slots - slotsPassed, MOST_AT_ONCE);
    slotsPassed = slots;
    isBusy = true;
    // One after the other, or Android's two sending threads may swap them.
    for (let sent = 0; sent < due && !isStopped; sent++) {
      const { value: packet } = packets.next();
      if (packet) await sender.send(packet.bytes, TARGET_PORT, packet.address);
    }
    isBusy = false;
  }, PACKET_MS);

  function stop() {
    isStopped = true;
    clearInterval(timer);
    sender.close();
  }
  return stop;
}

/** One attempt: it ends with the gateway's first answer, after a minute, or when `signal` aborts. Gives an `OUTCOME`. */
export async function transmit(message: EspTouchMessage, cast: Cast, open: OpenSocket, signal: AbortSignal) {
  let end: (outcome: number) => void;
  const outcome = new Promise<number>((resolve) => {
    end = resolve;
  });
  const giveUp = () => end(OUTCOME.failed);

  const listener = await open(ANSWER_PORT, (bytes) => message.isAnswer(bytes) && end(OUTCOME.done)).catch(() => null);
  if (!listener) return OUTCOME.portTaken;

  const stopSending = keepSending(message, cast, open);
  const limit = setTimeout(giveUp, signal.aborted ? 0 : ATTEMPT_MS);
  signal.addEventListener("abort", giveUp);
  return outcome.finally(() => {
    signal.removeEventListener("abort", giveUp);
    clearTimeout(limit);
    stopSending();
    listener.close();
  });
}
