import type { ComponentProps } from "react";
import { View } from "react-native";
import { Constants, radius, rem, space, themed } from "@/common";
import { Dialog, Picture, Text } from "@/components";
import { CardButtons } from "@/components/map";

const UNCOMMITTED = {
  text: "因您的农场尚未审核，需要系统审核通过，才可以共享农场哦",
  later: "以后再说",
  action: "去审核",
};

const TEXTS: Record<number, typeof UNCOMMITTED> = {
  [Constants.AUDIT_WAIT]: { text: "您的农场资料正在审核，请耐心等候", later: "知道了", action: "修改资料" },
  [Constants.AUDIT_NOT_PASS]: { text: "您的农场资料未通过审核", later: "知道了", action: "重新审核" },
};

interface ReviewAlertProps extends Pick<ComponentProps<typeof Dialog>, "visible" | "onAnimationEnd"> {
  auditStatus?: number;
  onCloseRequest: () => void;
  onSure: () => void;
}

/** Tells the owner why the farm cannot be shared yet, and offers the way to the audit. */
export function ReviewAlert({ auditStatus = Constants.AUDIT_UNCOMMITTED, onSure, ...frame }: ReviewAlertProps) {
  const styles = useStyles();
  const { text, later, action } = TEXTS[auditStatus] ?? UNCOMMITTED;
  return (
    <Dialog {...frame} role="alertdialog" label="审核一下">
      <View style={styles.panel}>
        <View style={styles.words}>
          <Picture name="AuditImg" size={175} />
          <Text role="heading" size="title" bold>
            审核一下
          </Text>
          <Text size="lead" tone="textSub" center style={styles.text}>
            {text}
          </Text>
        </View>
        <CardButtons
          buttons={[
            { title: later, onPress: frame.onCloseRequest },
            { title: action, onPress: onSure },
          ]}
        />
      </View>
    </Dialog>
  );
}

const useStyles = themed((color) => ({
  panel: { width: rem(315), borderRadius: radius.l, backgroundColor: color.modal },
  words: { padding: space.xl, paddingTop: space.l, alignItems: "center", gap: space.s },
  text: { lineHeight: rem(22) },
}));
