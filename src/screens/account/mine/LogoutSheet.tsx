import type { ComponentProps } from "react";
import { StyleSheet } from "react-native";
import { rem, space } from "@/common";
import { Line, PopView, Press, Text } from "@/components";

type LogoutSheetProps = Omit<ComponentProps<typeof PopView>, "children"> & { onConfirm: () => void };

/** Asks before the sign-out. */
export function LogoutSheet({ onConfirm, ...frame }: LogoutSheetProps) {
  return (
    <PopView {...frame} label="退出登录">
      <Text tone="textSub" center style={styles.note}>
        退出后不会删除任何已有数据
      </Text>
      <Line />
      <Press label="退出登录" onPress={onConfirm} style={styles.button}>
        <Text size="lead" bold tone="danger">
          退出登录
        </Text>
      </Press>
      <Line />
      <Press label="取消" onPress={frame.onCloseRequest} style={styles.button}>
        <Text size="lead">取消</Text>
      </Press>
    </PopView>
  );
}

const styles = StyleSheet.create({
  note: { padding: space.l },
  button: { height: rem(52), alignItems: "center", justifyContent: "center" },
});
