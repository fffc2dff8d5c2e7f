import { useRoute } from "@react-navigation/native";
import type { ReactNode } from "react";
import { navigationRef } from "@/common/navigation/container";
import { Page } from "@/components/frame/Page";
import { routes } from "./routes";

/** Stands in for a screen that is not there, with the back arrow where there is a way back. */
export function StandInPage({ children }: { children: ReactNode }) {
  const { key, name } = useRoute();
  const isFirst = routes[name]?.kind === "tab" || navigationRef.current?.getRootState()?.routes[0]?.key === key;
  return (
    <Page look="plain" left={isFirst ? null : undefined}>
      {children}
    </Page>
  );
}
