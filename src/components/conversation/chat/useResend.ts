import { wantsToResend } from "@/common/request/writeOrAsk";
import { useIsMounted } from "@/common/useIsMounted";
import { currentUserId } from "@/store";

/**
 * A text that fails stays in its bar, unless the user has left the screen meanwhile. The returned function sends a
 * text, and in that case shows it once more and offers to send it again, to the same receiver.
 */
export function useResend() {
  const isMounted = useIsMounted();

  return async (text: string, deliver: (text: string) => Promise<boolean> | boolean): Promise<boolean> => {
    const author = currentUserId();
    const wantsAgain = () => wantsToResend(author, `是否重新发送「${text}」`);

    while (!(await deliver(text))) if (isMounted() || !(await wantsAgain())) return false;
    return true;
  };
}
