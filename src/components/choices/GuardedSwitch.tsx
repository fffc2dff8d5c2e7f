import { View } from "react-native";
import { SwitchShield } from "../overlays/SwitchArea";
import { Switch, type SwitchProps } from "./Switch";

/** The `Switch` of something real, such as a pump or an alarm, on a card in a `SwitchArea`. */
export const GuardedSwitch = (props: SwitchProps) => (
  <View>
    <Switch {...props} />
    <SwitchShield on={props.checked} busy={props.loading} />
  </View>
);
