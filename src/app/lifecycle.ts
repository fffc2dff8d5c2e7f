import { useEffect } from "react";
import { DeepLinkManager } from "@/common/DeepLinkManager";
import { NotificationService } from "@/common/push/NotificationService";
import { SocketServices } from "@/common/socket/SocketServices";
import { changeAppTheme, Theme } from "@/common/theme";
import { syncBaseDataFromServer } from "@/common/utils/dictionaries";
import { WidgetSharedDataManager } from "@/common/WidgetSharedDataManager";
import { onSchemeChange, systemScheme } from "@/platform/appearance";
import { isInForeground, onBackground, onForeground } from "@/platform/appState";
import { matchStatusBar } from "@/platform/statusBar";
import { persistor, store, useAppSelector } from "@/store";

function followSystemTheme() {
  const { mode, userConfig } = store.getState().theme;
  const follows = userConfig === Theme.userConfig.FOLLOW_SYSTEM;
  // Not in the background, where iOS flips the scheme to take its pictures for the app switcher.
  if (follows && isInForeground() && systemScheme() !== mode) changeAppTheme(systemScheme());
}

/** What runs for as long as the app does, from the moment the state is restored and the navigator stands. */
export function useAppServices() {
  useEffect(() => {
    NotificationService.init();
    DeepLinkManager.setup();
    const stops = [
      NotificationService.end,
      DeepLinkManager.release,
      onSchemeChange(followSystemTheme),
      onForeground(() => {
        followSystemTheme();
        matchStatusBar(store.getState().theme.mode);
      }),
      // The system ends a backgrounded app, and the user a browser tab, without another word.
      onBackground(persistor.flush),
    ];
    return () => {
      for (const stop of stops) stop();
      persistor.flush();
    };
  }, []);
}

/** What runs while a user is signed in: from the sign-in or a signed-in start, and at each return to the foreground. */
export function useSessionServices() {
  const hasSignedIn = useAppSelector((state) => state.common.hasSignedIn);
  useEffect(() => {
    if (!hasSignedIn) return;
    syncBaseDataFromServer();
    SocketServices.setup();
    WidgetSharedDataManager.widgetSync();
    DeepLinkManager.openWaitingLink();
    const stopWatching = onForeground(() => {
      syncBaseDataFromServer();
      SocketServices.rescueIfClosed();
    });
    return () => {
      stopWatching();
      SocketServices.release();
    };
  }, [hasSignedIn]);
}
