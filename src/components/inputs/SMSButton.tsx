import { View } from "react-native";
import { rem } from "@/common/layout";
import { themed } from "@/common/theme";
import { Press } from "../base/Press";
import { Text } from "../base/Text";
import { type CodeRequest, useCodeRequest } from "./useCodeRequest";

/** Asks for a verification code, then counts down the seconds until it may ask again. */
export function SMSButton({ title = "获取验证码", ...request }: CodeRequest & { title?: string }) {
  const styles = useStyles();
  const { seconds, sending, send } = useCodeRequest(request);
  const counting = seconds !== undefined;
  const words = sending ? "发送中" : title;

  return (
    <Press
      label={counting ? `${seconds}秒后可重新获取` : words}
      disabled={sending || counting}
      onPress={send}
      style={styles.area}
    >
      <View style={[styles.pill, counting && styles.waiting]}>
        <Text size={13} tone={counting ? "textSub" : "textActive"} numberOfLines={1}>
          {seconds ?? words}
        </Text>
      </View>
    </Press>
  );
}

const useStyles = themed((color) => ({
  area: { height: rem(44), paddingHorizontal: rem(6), justifyContent: "center" },
  pill: {
    minWidth: rem(92),
    height: rem(30),
    paddingHorizontal: rem(12),
    borderRadius: rem(15),
    borderWidth: 1,
    borderColor: color.textActive,
    alignItems: "center",
    justifyContent: "center",
  },
  waiting: { borderColor: color.hairline },
}));
