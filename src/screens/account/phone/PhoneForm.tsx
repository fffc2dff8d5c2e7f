import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { space } from "@/common";
import { Button, Page } from "@/components";
import { FieldGroup } from "../form/fields";

/** The frame of both steps of a phone change: fields on a card, and "确定". */
export function PhoneForm({
  title,
  onConfirm,
  note,
  children,
}: {
  title: string;
  onConfirm: () => unknown;
  /** Stands between the card and the button. */
  note?: ReactNode;
  children: ReactNode;
}) {
  return (
    <Page title={title} scroll padded>
      <FieldGroup>{children}</FieldGroup>
      {note}
      <Button title="确定" onPress={onConfirm} style={styles.confirm} />
    </Page>
  );
}

const styles = StyleSheet.create({ confirm: { marginTop: space.xxl } });
