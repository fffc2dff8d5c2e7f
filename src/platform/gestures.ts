// The stack's swipe back needs this root around the app.
export { GestureHandlerRootView as GestureRoot } from "react-native-gesture-handler";
