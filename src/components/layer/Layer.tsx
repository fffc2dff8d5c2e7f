import { NavigationContext, NavigationRouteContext } from "@react-navigation/native";
import {
  createContext,
  Fragment,
  type ReactNode,
  useCallback,
  useContext,
  useId,
  useLayoutEffect,
  useState,
} from "react";
import { StyleSheet, View } from "react-native";

type ShowLayer = (id: string, content: ReactNode) => void;

const LayerContext = createContext<ShowLayer | null>(null);
const Covered = createContext(false);

/** Whether a dialog, sheet or menu of the screen itself lies over it. */
export const useCovered = () => useContext(Covered);

/** Renders the layers of everything inside it above its children. Every route of the stack has one. */
export function LayerHost({ children }: { children: ReactNode }) {
  const [layers, setLayers] = useState<ReadonlyMap<string, ReactNode>>(new Map());

  const show = useCallback<ShowLayer>((id, content) => {
    setLayers((shown) => {
      const next = new Map(shown);
      if (content) next.set(id, content);
      else next.delete(id);
      return next;
    });
  }, []);

  return (
    <LayerContext value={show}>
      <Covered value={layers.size > 0}>{children}</Covered>
      {[...layers].map(([id, content]) => (
        <Fragment key={id}>{content}</Fragment>
      ))}
    </LayerContext>
  );
}

/**
 * Lifts a dialog or sheet over the whole card and its tab bar, under overlays that open later.
 * The children keep their route, but not contexts that the screen itself provides.
 */
export function Layer({ children }: { children: ReactNode }) {
  const show = useContext(LayerContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);
  const id = useId();

  const content = (
    <NavigationContext value={navigation}>
      <NavigationRouteContext value={route}>
        <View style={styles.layer}>{children}</View>
      </NavigationRouteContext>
    </NavigationContext>
  );

  // Before the next paint: a text input that got its value a frame late would lose the caret and the Chinese input.
  useLayoutEffect(() => show?.(id, content));
  useLayoutEffect(() => () => show?.(id, null), [show, id]);

  return show ? null : content;
}

const styles = StyleSheet.create({
  // On phones the `zIndex` of a floating bar counts beyond its parents, and would lift it over the mask.
  layer: { ...StyleSheet.absoluteFill, zIndex: 100, pointerEvents: "box-none" },
});
