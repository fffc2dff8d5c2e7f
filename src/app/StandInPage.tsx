import { useRoute } from "@react-navigation/native";
import { type ReactNode, useLayoutEffect, useRef } from "react";
import { View } from "react-native";
import { navigationRef } from "@/common/navigation/container";
import { useNav } from "@/common/navigation/useNav";
import { IconBackButton } from "@/components/frame/NavButton";
import { Page } from "@/components/frame/Page";
import { raiseShield } from "@/components/overlays/Shield";
import { whenLifted } from "@/components/overlays/whenLifted";
import { routes } from "./routes";

/** Stands in for a screen that is not there, with the back arrow where there is a way back. */
export function StandInPage({ children }: { children: ReactNode }) {
  const { key, name } = useRoute();
  const isFirst = routes[name]?.kind === "tab" || navigationRef.current?.getRootState()?.routes[0]?.key === key;
  return (
    <Page look="plain" left={isFirst ? null : <WayBack />}>
      {children}
    </Page>
  );
}

/** When the screen comes during a press here, a browser drops the press with its button: so it counts at that moment. */
function WayBack() {
  const { close } = useNav();
  const touched = useRef(false);
  const noteTouch = () => {
    touched.current = true;
    whenLifted(() => {
      touched.current = false;
    });
  };
  useLayoutEffect(
    () => () => {
      if (!touched.current) return;
      close();
      // A sheet that closes has its own shield, but here it never came, and the form below has its way back in this place.
      raiseShield();
    },
    [close],
  );
  return (
    <View onPointerDown={noteTouch}>
      <IconBackButton />
    </View>
  );
}
