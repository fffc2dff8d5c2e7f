import { StyleSheet, View } from "react-native";
import { Constants, navigate, showActionSheet, space, Utils, write } from "@/common";
import { ActionRow, Page, Photo, RowGroup } from "@/components";
import { chooseHeadPicture } from "../form/chooseHeadPicture";
import { saveProfile } from "./saveProfile";
import { useOwnRecord } from "./useOwnRecord";

const maskPhone = (phone: string) => phone.replace(/(\d{3})\d{6}(\d{2})/, "$1******$2");

async function saveHeader(path: string) {
  const upload = await Utils.uploadToAliyunOSS(path);
  return upload.code === 200 ? saveProfile({ head_picture: upload.data }) : upload;
}

const changeHeader = () => chooseHeadPicture((path) => write(saveHeader(path)));

function changeSex() {
  const sexes = Constants.sex.map((title) => ({ title }));
  showActionSheet(sexes, { title: "取消" }, (sex) => write(saveProfile({ sex }), { cover: false }));
}

export function UserInfo() {
  const user = useOwnRecord();
  const phone = String(user.phone ?? "");
  const name = user.nick_name || phone;

  const changeName = () =>
    navigate("SingleInputPage", {
      data: {
        title: "设置名字",
        placeHolder: "请输入您的新名字",
        oldValue: name,
        networkRequest: (nick_name) => saveProfile({ nick_name }),
      },
    });

  const alterPhone = () =>
    phone ? navigate("VerifyOldPhoneNumber") : navigate("BindPhoneNumber", { mode: "BindToWechat" });

  return (
    <Page title="账号信息" scroll padded>
      <View style={styles.groups}>
        <RowGroup>
          <ActionRow
            title="头像"
            value={
              <Photo uri={user.head_picture} size={58} radius="s" fallback="PortraitEmpty" style={styles.header} />
            }
            onPress={changeHeader}
          />
          <ActionRow title="姓名" value={name} onPress={changeName} />
          <ActionRow title="性别" value={Constants.sex[user.sex ?? -1]} placeholder="未设置" onPress={changeSex} />
        </RowGroup>
        <RowGroup>
          <ActionRow title="绑定手机号" value={maskPhone(phone)} onPress={alterPhone} />
        </RowGroup>
        <RowGroup>
          <ActionRow title="密码管理" onPress={() => navigate("AlterPassword")} />
        </RowGroup>
        <RowGroup>
          <ActionRow title="我的二维码" onPress={() => navigate("MyQRCode")} />
        </RowGroup>
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({ groups: { gap: space.l }, header: { marginVertical: space.xs } });
