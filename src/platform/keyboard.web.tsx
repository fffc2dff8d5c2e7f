// A browser keeps the focused field in view by itself, and tells nothing of its keyboard.
import type { ReactNode } from "react";
import { ScrollView, type ScrollViewProps, View, type ViewProps } from "react-native";

export const KeyboardProvider = ({ children }: { children: ReactNode }) => children;

export const KeyboardAvoidingView = ({ style, children }: ViewProps) => <View style={style}>{children}</View>;

export const KeyboardAwareScrollView = ({ bottomOffset: _, ...rest }: ScrollViewProps & { bottomOffset?: number }) => (
  <ScrollView {...rest} />
);
