import type { ReactNode } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { space, TOUCH } from "@/common/layout";
import { useGlide } from "../motion/useGlide";
import { IconButton } from "./IconButton";

interface EditOptionProps {
  editing: boolean;
  /** What the row shows, for a screen reader's "删除…". */
  name: string;
  onDelete: () => unknown;
  children: ReactNode;
}

/** Wraps a row: in the page's edit mode the row moves aside and uncovers a delete button. */
export function EditOptionComponent({ editing, name, onDelete, children }: EditOptionProps) {
  const translateX = useGlide(editing ? TOUCH : 0, 200);
  return (
    <View style={styles.frame}>
      <Animated.View style={{ transform: [{ translateX }] }}>{children}</Animated.View>
      {editing && (
        <IconButton icon="IconDel4" size={20} label={`删除${name}`} onPress={() => onDelete()} style={styles.remove} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: "hidden" },
  remove: { position: "absolute", top: 0, bottom: 0, left: space.xs },
});
