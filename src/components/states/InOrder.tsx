import { NavigationContext } from "@react-navigation/native";
import {
  Children,
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  use,
  useCallback,
  useLayoutEffect,
  useState,
} from "react";
import { StyleSheet, View } from "react-native";
import { useLatest } from "@/common/useLatest";
import { useIsLate } from "@/platform/useIsLate";
import { OUT_OF_SIGHT } from "../base/outOfSight";
import { raiseShield } from "../overlays/Shield";

/** So long, in milliseconds, a part is waited for: one lost answer must not keep all others from the user. */
const PATIENCE = 5000;

/** Holds back what lies below, until the function that it gives back is called. */
type HoldBack = () => () => void;

const Below = createContext<HoldBack>(() => () => {});

/** Keeps what lies below in an `InOrder` out of sight while this is awaited, unless it has been seen. */
export function useAwaited(awaited: boolean) {
  const holdBack = use(Below);
  useLayoutEffect(() => (awaited ? holdBack() : undefined), [awaited, holdBack]);
}

/** For a part that comes when those below it are in sight already: it pushes them, unless another screen lies over them. */
function usePush(isLate: boolean) {
  const navigation = use(NavigationContext);
  return useLatest(() => isLate && navigation?.isFocused() && raiseShield());
}

/**
 * The parts of a page that load each for itself. All ask at once, but each appears only when those above it are there,
 * so that none is pushed away from under the finger. What has appeared stays. A part that comes after the others have
 * lost patience does push them, under a shield.
 */
export function InOrder({ children }: { children: ReactNode }) {
  const [first, ...others] = Children.toArray(children);
  // Not known before the first part has been rendered.
  const [awaited, setAwaited] = useState<number>();
  const [seen, setSeen] = useState(false);
  const isLate = useIsLate(PATIENCE);
  if ((awaited === 0 || isLate) && !seen) setSeen(true);

  const push = usePush(isLate);
  const holdBack = useCallback(() => {
    const add = (change: number) => setAwaited((count = 0) => count + change);
    add(1);
    return () => {
      add(-1);
      push.current();
    };
  }, [push]);
  useLayoutEffect(() => setAwaited((count = 0) => count), []);

  return (
    <>
      <Below value={holdBack}>{first}</Below>
      {others.length > 0 && (
        <View style={!seen && styles.waiting} {...(!seen && OUT_OF_SIGHT)}>
          <InOrder>{others}</InOrder>
        </View>
      )}
    </>
  );
}

interface RowInOrderProps {
  index: number;
  /** A state of the list that its rows share: the rows that are awaited. */
  order: [awaited: readonly number[], setAwaited: Dispatch<SetStateAction<readonly number[]>>];
  children: ReactNode;
}

/** The same for a row of a list that renders its rows by itself. While it waits it keeps its room. */
export function RowInOrder({ index, order: [awaited, setAwaited], children }: RowInOrderProps) {
  // Not known before the rows above have been rendered.
  const [known, setKnown] = useState(false);
  const [seen, setSeen] = useState(false);
  const isLate = useIsLate(PATIENCE);
  if (!seen && (isLate || (known && !awaited.some((other) => other < index)))) setSeen(true);

  const push = usePush(isLate);
  const holdBack = useCallback(() => {
    setAwaited((rows) => [...rows, index]);
    return () => {
      setAwaited((rows) => rows.filter((_, at) => at !== rows.indexOf(index)));
      push.current();
    };
  }, [index, setAwaited, push]);
  useLayoutEffect(() => setKnown(true), []);

  return (
    <View style={!seen && styles.unseen} {...(!seen && OUT_OF_SIGHT)}>
      <Below value={holdBack}>{children}</Below>
    </View>
  );
}

const styles = StyleSheet.create({
  // Laid out all the same: a list without a size would render all its rows.
  waiting: { height: 0, opacity: 0, overflow: "hidden" },
  unseen: { opacity: 0 },
});
