import { useState } from "react";
import { isAnswerLost, write } from "@/common";
import { Text } from "@/components";
import type { ResultRecord } from "@/records";

/**
 * For a write that would be refused if it were sent twice, such as a change of password. Once its answer was lost,
 * `doubt` stands in the form and says what may hold by now.
 */
export function useDoubtful(text: string) {
  const [isInDoubt, setInDoubt] = useState(false);

  const save = async (sending: Promise<ResultRecord>, options?: Parameters<typeof write>[1]) => {
    const saved = await write(sending, options);
    const failure = await sending;
    // Codes below 0 are the app's own: the server has not spoken.
    if (!saved && (failure.code < 0 || isAnswerLost(failure))) setInDoubt(true);
    return saved;
  };

  const doubt = isInDoubt && (
    <Text role="status" tone="warning" center>
      {text}
    </Text>
  );
  return { save, doubt };
}
