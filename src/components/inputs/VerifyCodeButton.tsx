import { type Ref, useImperativeHandle, useState } from "react";
import { CodePill } from "./CodePill";
import { useCountdown } from "./useCountdown";

const IDLE = 0;
const SENDING = 1;
const COUNTING = 2;

export interface VerifyCodeButtonHandle {
  /** 0 idle, 1 sending, 2 counting. Only 0 cuts a running count short. */
  changeState(step: typeof IDLE | typeof SENDING | typeof COUNTING): void;
}

interface VerifyCodeButtonProps {
  /** Called on every tap, in every step. */
  onPress: () => unknown;
  ref?: Ref<VerifyCodeButtonHandle>;
}

/** A code button whose owner names each step and can cancel the wait. `SMSButton` runs the usual cycle by itself. */
export function VerifyCodeButton({ onPress, ref }: VerifyCodeButtonProps) {
  const { seconds, start, stop } = useCountdown();
  const [sending, setSending] = useState(false);

  useImperativeHandle(ref, () => ({
    changeState(step) {
      setSending(step === SENDING);
      if (step === COUNTING) start(60);
      if (step === IDLE) stop();
    },
  }));

  const words = sending ? "正在发送" : "获取验证码";
  return (
    <CodePill text={seconds === undefined ? words : `${seconds}秒`} secondsLeft={seconds} onPress={() => onPress()} />
  );
}
