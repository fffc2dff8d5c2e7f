import { ScrollView, type ScrollViewProps } from "react-native";
import { useInFlight } from "@/common/loading/useInFlight";
import { PullBox } from "./PullBox";

interface RefreshScrollProps extends ScrollViewProps {
  /** The spinner shows until the promise has settled. */
  onRefresh: () => Promise<unknown>;
}

/** A scrolling page that is loaded again by pulling it down. */
export function RefreshScroll({ onRefresh, ...scroll }: RefreshScrollProps) {
  const [refresh, refreshing] = useInFlight(onRefresh);
  return (
    <PullBox refreshing={refreshing} onRefresh={refresh}>
      {(control) => <ScrollView keyboardShouldPersistTaps="handled" refreshControl={control} {...scroll} />}
    </PullBox>
  );
}
