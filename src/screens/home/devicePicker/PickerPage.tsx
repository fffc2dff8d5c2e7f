import type { ComponentProps, ReactNode } from "react";
import { View } from "react-native";
import { pixel, rem, space, themed } from "@/common";
import { Button, IconBackButton, IosPopView, NavButton, Text } from "@/components";

interface PickerPageProps {
  frame: Pick<ComponentProps<typeof IosPopView.PopView>, "visible" | "onAnimationEnd">;
  title: string;
  /** The arrow, the back key or the mask was pressed. */
  onBack: () => void;
  onReset: () => void;
  onConfirm: () => void;
  children: ReactNode;
}

/** One step of the device picker: a sliding page with a way back, "重置" and "确定". */
export function PickerPage({ frame, title, onBack, onReset, onConfirm, children }: PickerPageProps) {
  const styles = useStyles();
  return (
    <IosPopView.PopView {...frame} label={title} onCloseRequest={onBack}>
      <View style={styles.bar}>
        <View style={styles.side}>
          <IconBackButton onPress={onBack} />
        </View>
        <Text role="heading" size="title" bold>
          {title}
        </Text>
        <View style={[styles.side, styles.right]}>
          <NavButton label="重置" onPress={onReset} />
        </View>
      </View>
      <View style={styles.content}>{children}</View>
      <Button title="确定" onPress={onConfirm} style={styles.confirm} />
    </IosPopView.PopView>
  );
}

const useStyles = themed((color) => ({
  bar: {
    height: rem(52),
    flexDirection: "row",
    alignItems: "center",
    paddingHorizontal: space.xs,
    borderBottomWidth: pixel,
    borderColor: color.hairline,
    backgroundColor: color.nav,
  },
  side: { flex: 1, flexDirection: "row" },
  right: { justifyContent: "flex-end" },
  content: { flex: 1 },
  confirm: { margin: space.l, marginTop: space.m },
}));
