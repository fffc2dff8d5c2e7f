import { ScrollView, StyleSheet, View } from "react-native";
import { rem, touch } from "@/common/layout";
import { useBack } from "@/common/navigation";
import { useObservable } from "@/common/observable";
import { themed } from "@/common/theme";
import { type PatchDialogState, patchDialog } from "@/common/update/patchDialog";
import { linesOf } from "@/common/update/published";
import { Text } from "@/components/base/Text";
import { IconButton } from "@/components/buttons/IconButton";
import { DialogBox } from "@/components/dialogs/DialogBox";
import { holdFocus } from "@/components/overlays/holdFocus";
import { InstallMode } from "@/platform/update/types";
import { ProgressBar } from "./ProgressBar";

/** Offers a script patch, shows its download and asks when to restart. It stands above every screen. */
export function UpdateDialog() {
  const state = useObservable(patchDialog.state);
  const styles = useStyles();
  const closable = state.step === "downloading" || (state.step === "offer" && !state.patch?.mandatory);

  useBack(() => void (closable && patchDialog.close()), state.isOpen);
  if (!state.isOpen) return null;

  return (
    <View key={state.step} ref={holdFocus} role="dialog" aria-modal aria-label="应用更新" style={styles.mask}>
      <View>
        <Step {...state} />
        {closable && (
          <IconButton
            icon="IconX"
            label="关闭"
            size={15}
            tint="textTip"
            style={styles.close}
            onPress={patchDialog.close}
          />
        )}
      </View>
    </View>
  );
}

function Step({ step, percent, patch }: PatchDialogState) {
  switch (step) {
    case "offer":
      return (
        <DialogBox
          title="发现新版本！"
          extras={<ChangeNotes description={patch?.description} />}
          buttons={[{ text: "立即体验", bold: true, onPress: patchDialog.download }]}
        />
      );
    case "downloading":
      return <DialogBox title="正在更新" extras={<Progress percent={percent} />} buttons={[]} />;
    case "downloaded":
      return (
        <DialogBox
          title="更新生效需重启应用"
          buttons={[
            { text: "稍后重启", tone: "textSub", onPress: () => patchDialog.install(InstallMode.ON_NEXT_RESUME) },
            { text: "立刻重启", bold: true, onPress: () => patchDialog.install(InstallMode.IMMEDIATE) },
          ]}
        />
      );
    case "failed":
      return (
        <DialogBox
          title="更新包下载失败！"
          buttons={[
            { text: "以后再说", tone: "textSub", onPress: patchDialog.postpone },
            { text: "重新下载", bold: true, onPress: patchDialog.download },
          ]}
        />
      );
  }
}

function ChangeNotes({ description }: { description?: string }) {
  const styles = useStyles();
  const lines = linesOf(description).map((line) => `${line};`);
  return (
    <ScrollView nestedScrollEnabled tabIndex={0} style={styles.notes}>
      <Text size="lead" tone="textSub" style={styles.lines}>
        {lines.join("\n")}
      </Text>
    </ScrollView>
  );
}

function Progress({ percent }: { percent: number }) {
  return (
    <>
      <ProgressBar percent={percent} tone="textActive" />
      <Text tone="textSub" center>{`${percent}%`}</Text>
    </>
  );
}

const useStyles = themed((color) => ({
  mask: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center", backgroundColor: color.mask },
  close: { position: "absolute", top: 0, right: 0, width: touch(50), height: touch(48) },
  notes: { minHeight: touch(50), maxHeight: rem(200) },
  lines: { lineHeight: rem(24) },
}));
