import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { rem, safePaddingBottom, themed, useColors, useNav } from "@/common";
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
          <Text role="heading" size={24} bold center>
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
      <Text size={15}>{text}</Text>
    </Press>
  );
}

const useStyles = themed((color) => ({
  screen: { flex: 1, backgroundColor: color.backgroundSub },
  wash: { position: "absolute", top: 0, left: 0, right: 0, height: rem(300) },
  content: { flexGrow: 1, paddingHorizontal: rem(32), paddingBottom: rem(24) + safePaddingBottom },
  above: { flexGrow: 1, maxHeight: rem(36) },
  head: { alignItems: "center", gap: rem(8), marginBottom: rem(32) },
  logo: { marginBottom: rem(14), cursor: "auto" },
  subtitle: { marginHorizontal: rem(-16), lineHeight: rem(22) },
  form: { gap: rem(24) },
  below: { flexGrow: 4, justifyContent: "flex-end" },
  back: { height: rem(44), paddingHorizontal: rem(11), flexDirection: "row", alignItems: "center", gap: rem(2) },
}));
