import { useState } from "react";
import { StyleSheet } from "react-native";
import { rem, toast, Utils, withLoading, write } from "@/common";
import { ActionRow, Avatar, Button, Input, RadioGroup } from "@/components";
import { store, updateUserInfo } from "@/store";
import { AccountPage } from "../form/AccountPage";
import { chooseHeadPicture } from "../form/chooseHeadPicture";
import { FieldGroup } from "../form/fields";
import { useTrimmed } from "../form/useTrimmed";
import { alterProfile, saveSubscribed } from "../requests";
import { enterSignedIn } from "../signIn/completeSignIn";
import { useLeaveWithSession } from "../signIn/useLeaveWithSession";

export function SignUpPerfect() {
  const [name, onNameChange] = useTrimmed();
  const [sex, onSexChange] = useState(0);
  const [header, setHeader] = useState<{ uri: string; uploaded?: true }>();
  useLeaveWithSession();

  /** The picture's address; empty when there is none or it could not be uploaded. */
  const uploadHeader = async () => {
    if (!header || header.uploaded) return header?.uri ?? "";
    const upload = await Utils.uploadToAliyunOSS(header.uri);
    if (upload.code !== 200) {
      toast("头像上传失败");
      return "";
    }
    // The upload has used the local file up: another try at saving must go on from the address.
    const uri = Utils.transformToSafeURL(upload.data) ?? "";
    setHeader({ uri, uploaded: true });
    return uri;
  };

  const saveProfile = async () => {
    const head_picture = await uploadHeader();
    const answer = await alterProfile({ nick_name: name, sex, header: head_picture });
    if (answer.code === 200) store.dispatch(updateUserInfo({ nick_name: name, head_picture, sex }));
    return answer;
  };

  const next = async () => {
    if (!name) return toast("请输入姓名");
    if (!(await write(saveProfile()))) return;
    const { code } = await withLoading(saveSubscribed(true));
    store.dispatch(updateUserInfo({ is_subscribe_robot: code === 200 ? 1 : 0 }));
    await enterSignedIn();
  };

  return (
    <AccountPage title="完善信息" subtitle="填写账号信息">
      <FieldGroup>
        <ActionRow
          title="头像"
          value={<Avatar uri={header?.uri} size={32} />}
          onPress={() => chooseHeadPicture((uri) => setHeader({ uri }))}
        />
        <ActionRow
          title="姓名"
          value={
            <Input placeholder="请输入您的姓名" autoComplete="name" onChangeText={onNameChange} style={styles.name} />
          }
          style={styles.filledRow}
        />
        <ActionRow
          title="性别"
          value={<RadioGroup label="性别" values={["男", "女"]} index={sex} onChange={onSexChange} />}
          style={styles.filledRow}
        />
      </FieldGroup>
      <Button title="下一步" onPress={next} />
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  filledRow: { paddingVertical: 0 },
  name: { alignSelf: "stretch", height: rem(52), textAlign: "right" },
});
