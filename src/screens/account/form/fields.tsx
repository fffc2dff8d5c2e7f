// Each field brings its icon, keyboard and autofill hints; whatever is passed holds over them.
import type { ReactNode } from "react";
import { themed } from "@/common";
import { AnimatedInput, type AnimatedInputProps, OnBlockCard, RowGroup } from "@/components";

/** Fields in one bordered box, with a line between each two. */
export function FieldGroup({ children }: { children: ReactNode }) {
  return (
    <OnBlockCard value>
      <RowGroup style={useStyles().group}>{children}</RowGroup>
    </OnBlockCard>
  );
}

/** "tel" would fill in the country code too, and the number would be cut off behind it. */
export const PhoneField = (field: AnimatedInputProps) => (
  <AnimatedInput iconLeft="InputIconPhone" inputMode="numeric" autoComplete="tel-national" maxLength={11} {...field} />
);

/** Its `right` is the place for the `SMSButton`. */
export const CodeField = (field: AnimatedInputProps) => (
  <AnimatedInput
    iconLeft="InputIconLetter"
    placeholder="短信验证码"
    inputMode="numeric"
    autoComplete="one-time-code"
    {...field}
  />
);

export const PasswordField = (field: AnimatedInputProps) => (
  <AnimatedInput
    iconLeft="InputIconPwd"
    secureTextEntry
    autoCapitalize="none"
    autoCorrect={false}
    autoComplete="current-password"
    {...field}
  />
);

const useStyles = themed((color) => ({ group: { borderWidth: 1, borderColor: color.hairline, boxShadow: [] } }));
