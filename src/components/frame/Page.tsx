import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { rem, safePaddingBottom, space } from "@/common/layout";
import { KeyboardAvoidingView, KeyboardAwareScrollView } from "@/platform/keyboard";
import { Nav, type NavProps } from "./Nav";
import { ThemeBackgroundContainer } from "./ThemeBackgroundContainer";

interface PageProps extends Omit<NavProps, "style"> {
  /** The content scrolls. Leave it off around a list, which scrolls by itself. */
  scroll?: boolean;
  /** Gives the content the page margins. */
  padded?: boolean;
  /** Stays at the bottom, within the margins and above the home indicator: mostly one `Button`. */
  footer?: ReactNode;
  children?: ReactNode;
}

/** A whole screen: background, navigation bar with a back arrow, and content that stays clear of the keyboard. */
export function Page({ scroll, padded, footer, children, ...nav }: PageProps) {
  return (
    <ThemeBackgroundContainer>
      <Nav {...nav} />
      <KeyboardAvoidingView behavior="padding" enabled={!scroll} style={styles.fill}>
        {scroll ? (
          <KeyboardAwareScrollView
            bottomOffset={rem(24)}
            keyboardShouldPersistTaps="handled"
            style={styles.fill}
            contentContainerStyle={[styles.scrolled, padded && styles.padded]}
          >
            {children}
          </KeyboardAwareScrollView>
        ) : (
          <View style={[styles.fill, padded && styles.padded]}>{children}</View>
        )}
        {footer ? <View style={styles.footer}>{footer}</View> : null}
      </KeyboardAvoidingView>
    </ThemeBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  scrolled: { flexGrow: 1, paddingBottom: space.xl + safePaddingBottom },
  padded: { paddingHorizontal: space.l, paddingTop: space.l },
  footer: { gap: space.m, paddingHorizontal: space.l, paddingTop: space.m, paddingBottom: space.l + safePaddingBottom },
});
