import type { StyleSpecification } from "@maplibre/maplibre-react-native";
import { useEffect, useState } from "react";
import { loadBaseStyle, offlineStyle } from "../baseStyle";

const PATIENCE = 1500;

/** The style below the app's layers. A change of style rebuilds the map, so the imagery gets a moment to come first. */
export function useGround(): StyleSpecification | undefined {
  const [style, setStyle] = useState<StyleSpecification>();
  useEffect(() => {
    const timer = setTimeout(() => setStyle((shown) => shown ?? offlineStyle), PATIENCE);
    void loadBaseStyle().then((imagery) => setStyle(imagery ?? offlineStyle));
    return () => clearTimeout(timer);
  }, []);
  return style;
}
