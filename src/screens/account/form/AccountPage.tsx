import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { rem, safePaddingBottom, space, TOUCH, themed, useColors, useNav } from "@/common";
import { GradientBGView, Nav, Picture, Press, Text } from "@/components";
import { KeyboardAwareScrollView } from "@/platform/keyboard";

interface AccountPageProps {
  title: string;
  subtitle: string;
  /** The text of the link that goes back one screen; without it there is none. */
  back?: string;
  right?: ReactNode;
  onLogoPress?: () => void;
  /** Stands at the very bottom. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of the screens before the sign-in: logo, title and subtitle above a form. */
export function AccountPage({ title, subtitle, back, right, onLogoPress, footer, children }: AccountPageProps) {
  const styles = useStyles();
  const color = useColors();
  return (
    <View style={styles.screen}>
      <GradientBGView colors={[color.homeMessageBarBG, color.backgroundSub]} direction="down" style={styles.wash} />
      <Nav look="plain" left={back ? <BackLink text={back} /> : null} right={right} />
      <KeyboardAwareScrollView
        bottomOffset={rem(24)}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <View style={styles.above} />
        <View style={styles.head}>
          <Pressable testID="logo" aria-hidden tabIndex={-1} onPress={onLogoPress} style={styles.logo}>
            <Picture name="LoginLogo" size={80} />
          </Pressable>
          <Text role="heading" size="headline" bold center>
            {title}
          </Text>
          <Text tone="textSub" center style={styles.subtitle}>
            {subtitle}
          </Text>
        </View>
        <View style={styles.form}>{children}</View>
        <View style={styles.below}>{footer}</View>
      </KeyboardAwareScrollView>
    </View>
  );
}

function BackLink({ text }: { text: string }) {
  const styles = useStyles();
  const { close } = useNav();
  return (
    <Press label={text} onPress={() => close()} style={styles.back}>
      <Picture name="ArrowLeftSmall" size={18} tint="navIcon" />
      <Text size="lead">{text}</Text>
    </Press>
  );
}

const useStyles = themed((color) => ({
  screen: { flex: 1, backgroundColor: color.backgroundSub },
  wash: { position: "absolute", top: 0, left: 0, right: 0, height: rem(300) },
  content: { flexGrow: 1, paddingHorizontal: space.xxl, paddingBottom: space.xl + safePaddingBottom },
  above: { flexGrow: 1, maxHeight: rem(36) },
  head: { alignItems: "center", gap: space.s, marginBottom: space.xxl },
  logo: { marginBottom: space.m, cursor: "auto" },
  subtitle: { marginHorizontal: -space.l, lineHeight: rem(22) },
  form: { gap: space.xl },
  below: { flexGrow: 4, justifyContent: "flex-end" },
  back: { height: TOUCH, paddingHorizontal: space.m, flexDirection: "row", alignItems: "center", gap: space.xxs },
}));
