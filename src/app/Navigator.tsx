import { DefaultTheme, NavigationContainer } from "@react-navigation/native";
import { createStackNavigator, type StackNavigationOptions } from "@react-navigation/stack";
import { useEffect, useLayoutEffect, useMemo } from "react";
import { pressBack } from "@/common/navigation/back";
import { currentRoute, isMountedRef, navigationRef } from "@/common/navigation/container";
import { type RouteKind, TABS_ROUTE } from "@/common/navigation/table";
import { reportShown } from "@/common/navigation/useReturn";
import { useColors, useThemeMode } from "@/common/theme";
import { useReducedMotion } from "@/components/motion/useReducedMotion";
import { listenForBack } from "@/platform/backKey";
import { useAppSelector } from "@/store";
import { prefetchScreens, RouteScreen } from "./RouteScreen";
import { stackRouter } from "./router";
import { routeNames, routes } from "./routes";
import { Shell } from "./Shell";
import { shieldWayBack } from "./shieldWayBack";
import { Tabs } from "./Tabs";

const Stack = createStackNavigator();

const CARD: StackNavigationOptions = { headerShown: false, animation: "slide_from_right" };
/** For users who want no motion. Not the animation "none", with which a card would not follow a swipe back. */
const JUMP = { animation: "timing", config: { duration: 0 } } as const;
const JUMPING_CARD: StackNavigationOptions = { ...CARD, transitionSpec: { open: JUMP, close: JUMP } };
/** For the first route of a set: an animation would render the other set once more, without its user. */
const STILL: StackNavigationOptions = { animation: "none" };
/** Overlays render their own masks and movements. */
const OVERLAY: StackNavigationOptions = {
  presentation: "transparentModal",
  animation: "none",
  gestureEnabled: false,
  cardStyle: { backgroundColor: "transparent" },
};

const screens = (kind?: RouteKind, options?: StackNavigationOptions) =>
  routeNames(kind).map((name) => (
    <Stack.Screen key={name} name={name} component={RouteScreen} options={name === "Guide" ? STILL : options} />
  ));

function noteShownScreen() {
  const route = currentRoute();
  if (route && routes[route.name]?.kind !== "overlay") reportShown(route.key);
}

function useNavigationTheme() {
  const dark = useThemeMode() === "dark";
  const { backgroundMain: background, nav: card } = useColors();
  return useMemo(
    () => ({ ...DefaultTheme, dark, colors: { ...DefaultTheme.colors, background, card } }),
    [dark, background, card],
  );
}

/** One flat stack of cards and overlays. It starts at the tabs while a user is signed in, and else at the guide. */
export function Navigator() {
  const hasSignedIn = useAppSelector((state) => state.common.hasSignedIn);
  const theme = useNavigationTheme();
  const reducedMotion = useReducedMotion();

  useLayoutEffect(() => {
    isMountedRef.current = true;
    return () => {
      isMountedRef.current = false;
    };
  }, []);
  useEffect(() => listenForBack(pressBack), []);
  useEffect(shieldWayBack, []);
  useEffect(prefetchScreens, []);

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={noteShownScreen}
      onStateChange={noteShownScreen}
    >
      <Stack.Navigator
        UNSTABLE_router={stackRouter}
        screenOptions={reducedMotion ? JUMPING_CARD : CARD}
        screenLayout={({ route, children }) => <Shell routeKey={route.key}>{children}</Shell>}
      >
        {hasSignedIn && <Stack.Screen name={TABS_ROUTE} component={Tabs} options={STILL} />}
        {hasSignedIn ? screens() : screens("signedOut")}
        {screens("always")}
        {screens("overlay", OVERLAY)}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
