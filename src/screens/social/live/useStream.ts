import { useState } from "react";
import { useAppEvent, useNextTries } from "@/common";

/** How a connection stands: of all that it has been through, the last in this list counts. */
const [OPEN, LOST, SILENCED, OVER] = [0, 1, 2, 3];

/** The stream that a live room plays. What the line has lost is connected again by itself. */
export function useStream(firstAddress: string | undefined, onPicture: () => void) {
  // The same address is loaded anew by the next `attempt`.
  const [stream, setStream] = useState({ address: firstAddress, attempt: 0, state: OPEN });
  // It outlives the attempts, whose number is limited, until one of them plays.
  const [isLost, setIsLost] = useState(false);

  const connect = (address?: string) =>
    address && setStream(({ attempt }) => ({ address, attempt: attempt + 1, state: OPEN }));
  /** Only of this attempt: its player may still report something when the next has taken its place. */
  const note = (state: number) =>
    setStream((held) => (held.attempt === stream.attempt ? { ...held, state: Math.max(held.state, state) } : held));

  // Not into a phone call, whose end only the user knows, nor after the live, or its last picture would go.
  const tryAgain = () => stream.state < SILENCED && connect(stream.address);
  useNextTries(isLost, tryAgain);
  // A stream may also stand still without a word.
  useAppEvent("connectionRestored", tryAgain);

  /** What the user asks for, and a live that begins anew, has tries of its own. */
  const play = (address?: string) => {
    if (address) setIsLost(false);
    connect(address);
  };

  return {
    stream,
    isStopped: stream.state === LOST || stream.state === SILENCED,
    play,
    goOn: () => play(stream.address),
    end: () => setStream((held) => ({ ...held, state: OVER })),

    /** What the player reports. */
    player: {
      onReady() {
        setIsLost(false);
        onPicture();
      },
      onError(reason: unknown) {
        console.info("The live stream does not play.", reason);
        setIsLost(true);
        note(LOST);
      },
      onPaused: tryAgain,
      onSilenced: () => note(SILENCED),
    },
  };
}
