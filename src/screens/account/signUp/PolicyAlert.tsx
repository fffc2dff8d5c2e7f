import { ScrollView, View } from "react-native";
import { radius, rem, space, themed } from "@/common";
import { Button, Dialog, Text } from "@/components";
import { PolicyLink } from "../legal/PolicyLink";

const TITLE = "澄垄农场App用户注册协议和隐私政策";

interface PolicyAlertProps {
  visible: boolean;
  onAgreePolicy: () => void;
  onDisagreePolicy: () => void;
}

/** Asks for consent to the two legal texts. It stays up while they are read; the back key disagrees. */
export function PolicyAlert({ visible, onAgreePolicy, onDisagreePolicy }: PolicyAlertProps) {
  const styles = useStyles();
  return (
    <Dialog visible={visible} turning label={TITLE} onCloseRequest={onDisagreePolicy}>
      <View style={styles.box}>
        <ScrollView bounces={false} contentContainerStyle={styles.words}>
          <Text role="heading" size="lead" bold center>
            {TITLE}
          </Text>
          <Text tone="textSub" style={styles.paragraph}>
            亲爱的用户，在您注册为澄垄农场App用户的过程中，您需要完成我们的注册流程并通过点击同意的形式在线签署澄垄农场App《服务协议》和《隐私政策》，
            <Text bold>请您务必仔细阅读、充分理解协议中的条款内容后再点击同意。</Text>
          </Text>
          <Text bold style={styles.paragraph}>
            【请您注意】如果您不同意上述协议或其中任何条款约定，请您停止注册。如果您按照注册流程提示填写信息、阅读并点击同意上述协议且完成全部注册流程后，即表示您已充分阅读、理解并接受协议的全部内容。
          </Text>
          <View>
            <Text bold>点击颜色字体开始阅读澄垄农场App</Text>
            <View style={styles.links}>
              <PolicyLink title="服务协议" type={0} />
              <Text bold>和</Text>
              <PolicyLink title="隐私政策" type={1} />
            </View>
          </View>
        </ScrollView>
        <View style={styles.buttons}>
          <Button title="不同意" kind="plain" onPress={onDisagreePolicy} />
          <Button title="同意并继续" onPress={onAgreePolicy} style={styles.agree} />
        </View>
      </View>
    </Dialog>
  );
}

const useStyles = themed((color) => ({
  box: { width: rem(331), flexShrink: 1, borderRadius: radius.l, backgroundColor: color.modal },
  words: { padding: space.xl, paddingTop: space.xl, paddingBottom: 0, gap: space.m },
  paragraph: { lineHeight: rem(22) },
  links: { flexDirection: "row", alignItems: "center", gap: space.s },
  buttons: { flexDirection: "row", gap: space.m, padding: space.xl, paddingTop: space.xs },
  agree: { flex: 1 },
}));
