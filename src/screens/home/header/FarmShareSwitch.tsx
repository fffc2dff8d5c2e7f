import { StyleSheet, View } from "react-native";
import { Constants, confirm, navigate, saveFarmSharing, space, write } from "@/common";
import { Switch, Text } from "@/components";

const { AUDIT_UNCOMMITTED, AUDIT_WAIT, AUDIT_PASS, AUDIT_NOT_PASS } = Constants;

interface FarmShareSwitchProps {
  farmID: string;
  share?: number;
  auditStatus?: number;
}

/** Tells why a farm cannot be shared yet, and offers the way to its audit where there is something to do. */
async function explainAudit(farmID: string, auditStatus: number) {
  if (auditStatus === AUDIT_WAIT) return void (await confirm("您的农场正在审核，审核通过后即可开启共享。"));
  const question =
    auditStatus === AUDIT_NOT_PASS
      ? "您的农场未通过审核，重新填写农场资料并提审？"
      : "您的农场尚未审核，前往填写农场资料并提审？";
  if (await confirm(question)) navigate("FarmReview", { farmID });
}

/** Makes the current farm public or private, once it has passed its audit. */
export function FarmShareSwitch({ farmID, share, auditStatus = AUDIT_UNCOMMITTED }: FarmShareSwitchProps) {
  const shared = share === 1;

  async function change(on: boolean) {
    if (auditStatus === AUDIT_PASS)
      return write(saveFarmSharing(farmID, on), { cover: false, message: on ? "共享成功" : "已关闭共享" });
    await explainAudit(farmID, auditStatus);
    return false;
  }

  return (
    <View style={styles.row}>
      <Text size="caption" tone={shared ? "textActive" : "textSub"}>
        {shared ? "已共享" : "未开启共享"}
      </Text>
      <Switch label="共享农场" checked={shared} onChange={change} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: space.s } });
