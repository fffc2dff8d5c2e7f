import { type Row, row, SERVICE } from "./row";

/** Between the grant of the tokens and the end of the sign-in. */
const HALF_SIGNED_IN = { user: 3, stored: { common: { hasSignedIn: false } } };

export const account: Row[] = [
  row("Guide", { shows: "第3页" }),
  row("SignIn", { shows: "登录" }),
  row("BindExistAccount", { ...HALF_SIGNED_IN, shows: "绑定已有账号", params: { authType: "wechat", openID: "o1" } }),
  row("SignUp", { shows: "同意并继续" }),
  row("SignUpPerfect", { ...HALF_SIGNED_IN, shows: "完善信息" }),
  row("ForgetPassword", { shows: "找回密码" }),
  row("ForgetPassword2", { shows: "验证手机", params: { phone: "13800000001" } }),
  row("ForgetPassword3", { shows: "重置密码", params: { phone: "13800000001", code: "123456" } }),
  row("PolicyViewer", { shows: "服务协议" }),
  row("Mine", { shows: "消息中心" }),
  row("UserInfo", { shows: "密码管理" }),
  row("AlterPassword", { shows: "保存修改" }),
  row("VerifyOldPhoneNumber", { shows: "验证身份" }),
  row("BindPhoneNumber", { shows: "绑定手机号码", params: { mode: "ChangePhoneNumber" } }),
  row("MyQRCode", { shows: "我的二维码" }),
  row("Settings", { shows: "清除缓存" }),
  row("SubscribeSetting", { shows: "消息推送" }),
  row("AboutUs", { shows: "检查更新" }),
  row("QRLogin", { shows: "PC登录确认", params: { token: "t1" } }),
  row("AnnualReport", { shows: "分享" }),
  row("PolicyNews", { shows: "北京市农业农村厅" }),
  row("PolicySubscribeSetting", { shows: "河北省" }),
  row("WebView", { shows: "商店", params: { title: "商店", href: `${SERVICE}/site/store` } }),
];
