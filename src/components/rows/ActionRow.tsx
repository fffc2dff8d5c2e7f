import { isValidElement, type ReactElement } from "react";
import { type StyleProp, View, type ViewStyle } from "react-native";
import type { PictureKey } from "@/assets";
import { rem, space } from "@/common/layout";
import { themed } from "@/common/theme";
import { Picture, type PictureProps } from "../base/Picture";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { RowArrow } from "./RowArrow";

interface ActionRowProps {
  /** With a title the value stands on the right; without, the value is the row's main text. */
  title?: string;
  icon?: PictureKey;
  iconTint?: PictureProps["tint"];
  value?: string | number | ReactElement | false | null;
  /** Follows a value, such as its unit. */
  valueTip?: string | null;
  placeholder?: string;
  /** Takes the arrow's place; null leaves it empty. */
  accessory?: ReactElement | null;
  /** For screen readers, when title and value do not say what the row is for. */
  label?: string;
  /** Without it the row only shows, and has no arrow. */
  onPress?: () => unknown;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

interface LayoutProps {
  /** The value, or else the placeholder. */
  shown?: string | ReactElement;
  filled: boolean;
}

/** A row of a form or a settings page that opens something. */
export function ActionRow(props: ActionRowProps) {
  const { title, icon, iconTint, value, valueTip, placeholder, onPress, disabled, style } = props;
  const { accessory = onPress && <RowArrow /> } = props;
  const styles = useStyles();
  const filled = Boolean(value) || value === 0;
  const text = isValidElement(value) ? undefined : filled ? String(value) : placeholder;
  const layout = { shown: isValidElement(value) ? value : text, filled };

  const content = (
    <>
      {icon && <Picture name={icon} size={22} tint={iconTint} style={styles.icon} />}
      {title ? <TitleLayoutRow title={title} {...layout} /> : <ValueLayoutRow {...layout} />}
      {filled && valueTip ? <Text tone="textSub">{valueTip}</Text> : null}
      {accessory}
    </>
  );

  if (!onPress) return <View style={[styles.row, style]}>{content}</View>;
  const label = props.label ?? [title, text].filter(Boolean).join(" ");
  return (
    <Press label={label} disabled={disabled} onPress={() => onPress()} style={[styles.row, style]}>
      {content}
    </Press>
  );
}

function ValueLayoutRow({ shown, filled }: LayoutProps) {
  return (
    <View style={useStyles().value}>
      {isValidElement(shown) ? (
        shown
      ) : (
        <Text size="lead" tone={filled ? "textMain" : "textSub"} numberOfLines={1}>
          {shown}
        </Text>
      )}
    </View>
  );
}

function TitleLayoutRow({ title, shown }: LayoutProps & { title: string }) {
  const styles = useStyles();
  return (
    <>
      <Text size="lead" style={styles.title}>
        {title}
      </Text>
      <View style={[styles.value, styles.atEnd]}>
        {isValidElement(shown) ? (
          shown
        ) : (
          <Text tone="textSub" numberOfLines={2} style={styles.sideValue}>
            {shown}
          </Text>
        )}
      </View>
    </>
  );
}

const useStyles = themed((color) => ({
  // Little padding of its own, so that a row with a switch is no higher than its neighbours.
  row: {
    minHeight: rem(52),
    flexDirection: "row",
    alignItems: "center",
    gap: space.s,
    paddingHorizontal: space.l,
    paddingVertical: space.xs,
    backgroundColor: color.card,
  },
  icon: { marginRight: space.xs },
  title: { maxWidth: "70%", marginRight: space.s, marginVertical: space.xs },
  value: { flex: 1 },
  atEnd: { alignItems: "flex-end" },
  sideValue: { maxWidth: "100%", marginVertical: space.xs, textAlign: "right" },
}));
