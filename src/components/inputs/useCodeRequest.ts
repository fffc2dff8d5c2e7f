import { useEffect, useEffectEvent, useRef, useState } from "react";

export interface CodeRequest {
  /** Asks the server for a code and answers whether one was sent; it tells the user of a failure itself. */
  onPress: () => Promise<boolean> | boolean;
  /** Asks as soon as the button is shown. */
  sendAtOnce?: boolean;
  /** Seconds until the next code may be asked for. */
  interval?: number;
}

/** Counts down to 0 and rests one second there. By the clock: timers sleep while the user reads the message. */
function useCountdown() {
  const [end, setEnd] = useState<number>();
  const [seconds, setSeconds] = useState<number>();

  useEffect(() => {
    if (end === undefined) return;
    const timer = setInterval(() => {
      const left = Math.ceil((end - Date.now()) / 1000);
      setSeconds(left < 0 ? undefined : Math.abs(left));
      if (left < 0) setEnd(undefined);
    }, 250);
    return () => clearInterval(timer);
  }, [end]);

  const start = (from: number) => {
    setSeconds(from);
    setEnd(Date.now() + from * 1000);
  };
  return { seconds, start };
}

/** The cycle of a verification code: one request at a time, then a wait. `seconds` is undefined outside the wait. */
export function useCodeRequest({ onPress, sendAtOnce, interval = 60 }: CodeRequest) {
  const { seconds, start } = useCountdown();
  const [sending, setSending] = useState(false);
  // A second press can arrive before `sending` is drawn, and every message costs money.
  const inFlight = useRef(false);

  const send = async () => {
    if (inFlight.current || seconds !== undefined) return;
    inFlight.current = true;
    setSending(true);
    try {
      if (await onPress()) start(interval);
    } finally {
      inFlight.current = false;
      setSending(false);
    }
  };

  const onShown = useEffectEvent(() => sendAtOnce && send());
  useEffect(() => void onShown(), []);

  return { seconds, sending, send };
}
