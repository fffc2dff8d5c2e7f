import type { ReactElement, ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { PictureKey } from "@/assets";
import { rem, space } from "@/common/layout";
import type { Load } from "@/common/loading/useLoad";
import { isEmpty as holdsNothing } from "@/common/utils/values";
import { OUT_OF_SIGHT } from "../base/outOfSight";
import { Picture } from "../base/Picture";
import { Text } from "../base/Text";
import { EmptyTip } from "./EmptyTip";
import { useAwaited } from "./InOrder";
import { LoadFailed } from "./LoadFailed";
import { Spinner } from "./Spinner";

interface LoadStateProps<Data> {
  load: Load<Data>;
  /** There is nothing to show; unless given, when the load has no data or an empty one. */
  isEmpty?: boolean;
  /** The sentence for a load that succeeded and brought nothing; or a whole `EmptyTip`; or null for silence. */
  empty?: string | ReactElement | null;
  /** The picture to that sentence. */
  icon?: PictureKey;
  /** The place that it stands in: a page or list, a card or dialog, or one line of a section. */
  size?: "page" | "card" | "line";
  /**
   * For charts: the content stays laid out under the spinner of every load, at least this many points high,
   * so that the page does not jump.
   */
  coverHeight?: number;
  /** Of the place while the content is not shown. */
  style?: StyleProp<ViewStyle>;
  /** A function is called only when there is data. */
  children?: ReactNode | ((data: Data) => ReactNode);
}

/** The content of a load or, while there is none, why: it is on its way, it failed, or there is nothing. */
export function LoadState<Data>({ isEmpty, coverHeight, style, children, ...tip }: LoadStateProps<Data>) {
  const { load, size = "page" } = tip;
  const missing = isEmpty ?? holdsNothing(load.data);
  // What keeps its room pushes nothing away.
  useAwaited(coverHeight === undefined && missing && load.loading && !load.refreshing);
  const content = () => (typeof children === "function" ? load.data !== undefined && children(load.data) : children);

  if (coverHeight === undefined) {
    if (!missing) return content();
    return (
      <View style={[styles[size], style]}>
        <Reason {...tip} />
      </View>
    );
  }

  const covered = missing || load.loading;
  return (
    <View aria-busy={load.loading} style={covered && [{ minHeight: rem(coverHeight) }, style]}>
      <View style={[styles.content, covered && styles.hidden]} {...(covered && OUT_OF_SIGHT)}>
        {content()}
      </View>
      {covered && (
        <View style={styles.cover}>
          <Reason size="card" {...tip} />
        </View>
      )}
    </View>
  );
}

function Reason({ load, empty = "暂无数据", icon = "SearchNoResult", size = "page" }: LoadStateProps<unknown>) {
  if (load.loading && !load.refreshing) return <Spinner size={size === "line" ? "small" : "large"} />;
  if (load.error) return <LoadFailed onRetry={load.reload} error={load.error} inLine={size !== "page"} />;
  // A pull has its own spinner, and before any answer it is not known that there is nothing.
  if (load.refreshing && load.data === undefined) return null;
  if (typeof empty !== "string") return empty;
  if (size === "page") return <EmptyTip icon={icon} subTip={empty} />;
  return (
    <View style={size === "line" ? styles.beside : styles.above}>
      <Picture name={icon} size={size === "line" ? 40 : 80} />
      <Text tone="textSub">{empty}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { width: "100%", paddingTop: rem(72) },
  card: { flexGrow: 1, minHeight: rem(112), justifyContent: "center" },
  line: { minHeight: rem(56), justifyContent: "center" },
  above: { alignItems: "center", gap: space.xs },
  beside: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: space.s },
  content: { flexGrow: 1, flexShrink: 1 },
  hidden: { opacity: 0, pointerEvents: "none" },
  cover: { ...StyleSheet.absoluteFill, justifyContent: "center" },
});
