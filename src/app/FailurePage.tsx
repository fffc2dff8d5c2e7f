import { Button } from "@/components/buttons/Button";
import { NoticePage } from "./NoticePage";

/** Stands in the place of a screen that could not be fetched or drawn. */
export function FailurePage({ advice, onRetry }: { advice: string; onRetry: () => void }) {
  return (
    <NoticePage icon="WarningEmpty" mainTip="页面没能打开" subTip={advice}>
      <Button title="重试" kind="quiet" onPress={onRetry} />
    </NoticePage>
  );
}
