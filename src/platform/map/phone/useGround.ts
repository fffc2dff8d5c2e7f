import type { StyleSpecification } from "@maplibre/maplibre-react-native";
import { useEffect, useState } from "react";
import { loadBaseStyle, offlineStyle } from "../baseStyle";

const PATIENCE = 1500;

/** The style below the app's layers. A change of style rebuilds the map, so the imagery gets a moment to come first. */
export function useGround(tries: number): StyleSpecification | undefined {
  const [imagery, setImagery] = useState<StyleSpecification>();
  const [waiting, setWaiting] = useState(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each of them is another try
  useEffect(() => {
    if (imagery) return;
    const timer = setTimeout(() => setWaiting(false), PATIENCE);
    void loadBaseStyle().then((loaded) => {
      setImagery((held) => held ?? loaded);
      setWaiting(false);
    });
    return () => clearTimeout(timer);
  }, [imagery, tries]);
  return imagery ?? (waiting ? undefined : offlineStyle);
}
