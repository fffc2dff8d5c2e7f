// What the sketches share. They show fixed content, and most of their controls do nothing.

import { type ReactNode, useState } from "react";
import { StyleSheet, View } from "react-native";
import { space, usePressGuard } from "@/common";
import { Button, EditOptionComponent, NavButton, Page } from "@/components";

export function doNothing(): void {}

const GUARD = 500;

interface EditableListProps {
  title: string;
  /** What the only row is called. */
  name: string;
  addText: string;
  children: ReactNode;
}

/** A page of one row, which moves aside in the edit mode, and a button under it. */
export function EditableList({ title, name, addText, children }: EditableListProps) {
  const [editing, setEditing] = useState(false);
  // The opening counts as a press: the second tap of a double tap must not land on this page's button.
  const [toggle, resting] = usePressGuard(() => setEditing(!editing), GUARD, { fromStart: true });

  return (
    <Page
      scroll
      title={title}
      right={<NavButton label={editing ? "完成" : "编辑"} resting={resting} onPress={toggle} />}
    >
      <EditOptionComponent editing={editing} name={name} onDelete={doNothing}>
        <View style={styles.row}>{children}</View>
      </EditOptionComponent>
      <Button small title={addText} onPress={doNothing} style={styles.add} />
    </Page>
  );
}

const styles = StyleSheet.create({ row: { padding: space.l }, add: { alignSelf: "center" } });
