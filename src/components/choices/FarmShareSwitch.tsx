import { StyleSheet, View } from "react-native";
import { AUDIT_NOT_PASS, AUDIT_PASS, AUDIT_UNCOMMITTED, AUDIT_WAIT } from "@/common/constants/farms";
import { saveFarmSharing } from "@/common/farm/sharing";
import { space } from "@/common/layout";
import { confirm } from "@/common/overlays";
import { write } from "@/common/request";
import { ThemeModeContext, useThemeMode } from "@/common/theme";
import { Text } from "../base/Text";
import { Switch } from "./Switch";

interface FarmShareSwitchProps {
  farmID: string;
  share?: number;
  auditStatus?: number;
  /** It stands on a photo. */
  onColor?: boolean;
  /** Opens the audit form. */
  onReview: () => void;
}

/** Tells why a farm cannot be shared yet, and offers the way to its audit where there is something to do. */
async function explainAudit(auditStatus: number, onReview: () => void) {
  if (auditStatus === AUDIT_WAIT) return void (await confirm("您的农场正在审核，审核通过后即可开启共享。"));
  const question =
    auditStatus === AUDIT_NOT_PASS
      ? "您的农场未通过审核，重新填写农场资料并提审？"
      : "您的农场尚未审核，前往填写农场资料并提审？";
  if (await confirm(question)) onReview();
}

/** Makes a farm public or private, once it has passed its audit. */
export function FarmShareSwitch({ farmID, share, auditStatus, onColor, onReview }: FarmShareSwitchProps) {
  const shared = share === 1;
  const mode = useThemeMode();

  async function change(on: boolean) {
    if (auditStatus !== AUDIT_PASS) {
      await explainAudit(auditStatus ?? AUDIT_UNCOMMITTED, onReview);
      return false;
    }
    return write(saveFarmSharing(farmID, on), { cover: false, message: on ? "共享成功" : "已关闭共享" });
  }

  return (
    <View style={styles.row}>
      <Text size="caption" tone={onColor ? "onColor" : shared ? "textActive" : "textSub"}>
        {shared ? "已共享" : "未开启共享"}
      </Text>
      {/* The light mode's track is lost on a shaded photo. */}
      <ThemeModeContext value={onColor ? "dark" : mode}>
        <Switch label="共享农场" checked={shared} onSwitch={change} />
      </ThemeModeContext>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row", alignItems: "center", gap: space.s } });
