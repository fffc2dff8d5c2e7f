// A browser has no swipe back, and the gesture library with its animation engine would weigh 200 KB.
export { View as GestureRoot } from "react-native";
