import { useEffect, useEffectEvent } from "react";
import { useInFlight } from "@/common/loading/useInFlight";
import { CodePill } from "./CodePill";
import { useCountdown } from "./useCountdown";

interface SMSButtonProps {
  /** Asks the server for a code and answers as `write` does: nothing is counted down after `false`. */
  onPress: () => unknown;
  title?: string;
  /** Asks as soon as the button is shown. */
  sendAtOnce?: boolean;
  /** Seconds until the next code may be asked for. */
  interval?: number;
}

/** Asks for a verification code, one request at a time, then counts down the seconds until it may ask again. */
export function SMSButton({ onPress, title = "获取验证码", sendAtOnce, interval = 60 }: SMSButtonProps) {
  const { seconds, start } = useCountdown();
  const [send, sending] = useInFlight(async () => {
    if (await onPress()) start(interval);
  });

  const onShown = useEffectEvent(() => sendAtOnce && send());
  useEffect(() => void onShown(), []);

  return (
    <CodePill
      text={String(seconds ?? (sending ? "发送中" : title))}
      secondsLeft={seconds}
      disabled={sending || seconds !== undefined}
      onPress={() => send()}
    />
  );
}
