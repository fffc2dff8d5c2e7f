import { useEffect } from "react";
import { DeepLinkManager } from "@/common/DeepLinkManager";
import { syncBaseDataFromServer } from "@/common/device/dictionaries";
import { listen } from "@/common/events";
import { NotificationService } from "@/common/push/NotificationService";
import { AuthManager } from "@/common/request/AuthManager";
import { risksSession } from "@/common/request/authorized";
import { SocketServices } from "@/common/socket/SocketServices";
import { themeStatusBar } from "@/common/statusBar";
import { changeAppTheme, Theme } from "@/common/theme";
import { checkUpdate, startUpdates } from "@/common/update/checkUpdate";
import { HOUR } from "@/common/utils/dates";
import { WidgetSharedDataManager } from "@/common/WidgetSharedDataManager";
import { onSchemeChange, systemScheme } from "@/platform/appearance";
import { isInForeground, onBackground, onForeground } from "@/platform/appState";
import { cleanTempFile } from "@/platform/media/pickedFiles";
import { pushKit } from "@/platform/push";
import { forgetRemoteImages } from "@/platform/remoteImage";
import { persistor, store, useAppSelector } from "@/store";

/** The widget asks for every device of the user, so the first screen goes first. */
const WIDGET_DELAY = 3000;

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
    startUpdates();
    const stops = [
      NotificationService.end,
      DeepLinkManager.release,
      onSchemeChange(followSystemTheme),
      onForeground(() => {
        checkUpdate();
        followSystemTheme();
        themeStatusBar(store.getState().theme.mode);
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

/** Also at a signed-out start: an iPhone's key store keeps the tokens of an app that was deleted. */
function forgetLastUser() {
  AuthManager.setAuthInfoToPreferences({});
  WidgetSharedDataManager.forgetDevices();
  pushKit?.clearNotifications();
  cleanTempFile();
  forgetRemoteImages();
}

/** What runs while a user is signed in: from the sign-in or a signed-in start, and at each return to the foreground. */
export function useSessionServices() {
  const hasSignedIn = useAppSelector((state) => state.common.hasSignedIn);
  useEffect(() => {
    if (!hasSignedIn) return forgetLastUser();
    syncBaseDataFromServer();
    SocketServices.setup();
    const widgetTimer = setTimeout(WidgetSharedDataManager.widgetSync, WIDGET_DELAY);
    DeepLinkManager.openWaitingLink();
    const stopListening = listen("connectionRestored", syncBaseDataFromServer);
    let leftAt = Date.now();
    const stopWatching = [
      onBackground(() => {
        leftAt = Date.now();
      }),
      onForeground(() => {
        // A phone that has just been woken may have no line yet, and a renewal of the tokens that fails signs the user
        // out. So when they are due, the socket's next login must first tell of the line.
        const mustWait = risksSession();
        if (!mustWait) syncBaseDataFromServer();
        SocketServices.comeBack(mustWait || Date.now() - leftAt >= HOUR);
      }),
    ];
    return () => {
      clearTimeout(widgetTimer);
      stopListening();
      for (const stop of stopWatching) stop();
      SocketServices.release();
    };
  }, [hasSignedIn]);
}
