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
import { OUT_OF_SIGHT } from "../base/outOfSight";

/** Holds back what lies below, until the function that it gives back is called. */
type HoldBack = () => () => void;

const Below = createContext<HoldBack>(() => () => {});

/** Keeps what lies below in an `InOrder` out of sight while this is awaited, unless it has been seen. */
export function useAwaited(awaited: boolean) {
  const holdBack = use(Below);
  useLayoutEffect(() => (awaited ? holdBack() : undefined), [awaited, holdBack]);
}

/**
 * The parts of a page that load each for itself. All ask at once, but each appears only when those above it are there,
 * so that none is pushed away from under the finger. What has appeared stays.
 */
export function InOrder({ children }: { children: ReactNode }) {
  const [first, ...others] = Children.toArray(children);
  // Not known before the first part has been rendered.
  const [awaited, setAwaited] = useState<number>();
  const [seen, setSeen] = useState(false);
  if (awaited === 0 && !seen) setSeen(true);

  const holdBack = useCallback(() => {
    const add = (change: number) => setAwaited((count = 0) => count + change);
    add(1);
    return () => add(-1);
  }, []);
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
  if (known && !seen && !awaited.some((other) => other < index)) setSeen(true);

  const holdBack = useCallback(() => {
    setAwaited((rows) => [...rows, index]);
    return () => setAwaited((rows) => rows.filter((_, at) => at !== rows.indexOf(index)));
  }, [index, setAwaited]);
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
