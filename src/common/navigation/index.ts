export { useFocusEffect, useIsFocused } from "@react-navigation/native";
export { pressBack, useBack } from "./back";
export { markPlace } from "./markPlace";
export { NavigationServices, navigate } from "./NavigationServices";
export type { ParamsOf, RouteName, RouteTable } from "./table";
export { useNav, useParams } from "./useNav";
export { useIsCovered, useReturn } from "./useReturn";
export { useWhenOnTop } from "./useWhenOnTop";
