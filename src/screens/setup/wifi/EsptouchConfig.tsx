import { useEffect, useRef, useState } from "react";
import { Pressable, StyleSheet, type TextInput } from "react-native";
import { alert, message, OS, Provisioning, space, toast, toSettingsPage, useNav, withLoading } from "@/common";
import { ActionRow, Button, Input, Page, RadioGroup, RowGroup, Text } from "@/components";

const { RNEsptouch, OUTCOME, CAST } = Provisioning;

const NO_NAME = "获取ssid失败，请确保App的位置权限为“使用App期间”或“始终”，授权后请重启App尝试";

const TIPS: Partial<Record<number, string>> = {
  [OUTCOME.fiveGigahertz]: "设备不支持 5G Wifi，请确认当前连接多 wifi 为 2.4G",
  [OUTCOME.noWifi]: "没有 Wifi 连接",
  [OUTCOME.noLocation]: "位置信息(GPS)不可用",
  [OUTCOME.portTaken]: "建立任务失败，端口可能被其他程序占用",
};

/** Hands the Wi-Fi that the phone is on to a gateway that waits for one. */
export function EsptouchConfig() {
  const { close } = useNav();
  const [network, setNetwork] = useState<Provisioning.NetworkReport>();
  const [errorTip, setErrorTip] = useState("");
  const [password, setPassword] = useState("");
  const [typeIndex, setTypeIndex] = useState(0);
  const passwordField = useRef<TextInput>(null);

  useEffect(() => {
    RNEsptouch.initESPTouch();
    const stopWatching = RNEsptouch.watchNetwork((report) => {
      const isNameHidden = OS === "ios" && report.isWifi && !report.ssid;
      setNetwork(report);
      setErrorTip(isNameHidden ? NO_NAME : report.isWifi ? "" : "请先连接Wi-Fi");
      if (isNameHidden) alert("提示", NO_NAME, [null, { onPress: toSettingsPage }]);
    });
    return () => {
      stopWatching();
      RNEsptouch.finish();
    };
  }, []);

  const onConfirm = async () => {
    if (!network) return;
    const cast = typeIndex === 0 ? CAST.broadcast : CAST.multicast;
    const { code } = await withLoading(RNEsptouch.startSmartConfig(password.trim(), cast));
    setErrorTip(TIPS[code] ?? "");
    if (code === OUTCOME.done) {
      message("配置成功!");
      close();
    } else if (code === OUTCOME.notReady) toast("初始化尚未完成，请稍候再试");
    else if (!TIPS[code]) toast("配网失败，请检查密码和设备后重试");
  };

  const passwordInput = (
    <Input
      ref={passwordField}
      label="Wi-Fi密码"
      placeholder="请输入密码"
      secureTextEntry
      autoCapitalize="none"
      autoComplete="off"
      enterKeyHint="done"
      value={password}
      onChangeText={setPassword}
      style={styles.password}
    />
  );
  const castChoice = (
    <RadioGroup label="通讯方式" values={["广播", "组播"]} index={typeIndex} onChange={setTypeIndex} />
  );

  return (
    <Page title="Wi-Fi配网" scroll padded>
      <RowGroup>
        <ActionRow title="SSID:" value={network?.ssid} />
        <ActionRow title="BSSID:" value={network?.bssid} />
        {/* Only widens the field's touch area: a screen reader and the keyboard go to the field itself. */}
        <Pressable accessible={false} tabIndex={-1} onPress={() => passwordField.current?.focus()}>
          <ActionRow title="Wi-Fi密码:" value={passwordInput} />
        </Pressable>
      </RowGroup>
      <RowGroup style={styles.below}>
        <ActionRow title="通讯方式:" value={castChoice} />
      </RowGroup>
      {!!errorTip && (
        <Text role="alert" tone="danger" style={styles.below}>
          {errorTip}
        </Text>
      )}
      <Button title="确认" onPress={onConfirm} style={styles.confirm} />
      {!!RNEsptouch.caveat && (
        <Text size="caption" tone="textSub" center style={styles.below}>
          {RNEsptouch.caveat}
        </Text>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  password: { alignSelf: "stretch", textAlign: "right" },
  below: { marginTop: space.m },
  confirm: { marginTop: space.xl },
});
