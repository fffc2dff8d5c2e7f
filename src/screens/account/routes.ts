import type { RouteTable } from "@/common";

interface Params {
  Guide: undefined;
  SignIn: undefined;
  BindExistAccount: { authType: "wechat"; openID: string } | { authType: "apple"; appleUserId: string };
  SignUp: undefined;
  SignUpPerfect: undefined;
  ForgetPassword: undefined;
  ForgetPassword2: { phone: string };
  ForgetPassword3: { phone: string; code: string };
  PolicyViewer: { type?: 0 | 1 } | undefined;
  Mine: undefined;
  UserInfo: undefined;
  AlterPassword: undefined;
  VerifyOldPhoneNumber: undefined;
  BindPhoneNumber: { mode: "ChangePhoneNumber" | "BindToWechat" };
  MyQRCode: undefined;
  Settings: undefined;
  SubscribeSetting: undefined;
  AboutUs: undefined;
  QRLogin: { token: string };
  AnnualReport: undefined;
  PolicyNews: undefined;
  PolicySubscribeSetting: undefined;
  WebView: { title: string; href: string };
}

declare module "@/common/navigation/table" {
  interface RouteParams extends Params {}
}

export const accountRoutes: RouteTable<Params> = {
  Guide: { kind: "signedOut", load: () => import("./guide/Guide") },
  SignIn: { kind: "signedOut", load: () => import("./signIn/SignIn") },
  BindExistAccount: { kind: "signedOut", id: "one", load: () => import("./signIn/BindExistAccount") },
  SignUp: { kind: "signedOut", load: () => import("./signUp/SignUp") },
  SignUpPerfect: { kind: "signedOut", load: () => import("./signUp/SignUpPerfect") },
  ForgetPassword: { kind: "signedOut", load: () => import("./reset/ForgetPassword") },
  ForgetPassword2: { kind: "signedOut", id: (p) => p.phone, load: () => import("./reset/ForgetPassword2") },
  ForgetPassword3: { kind: "signedOut", id: (p) => p.phone, load: () => import("./reset/ForgetPassword3") },
  PolicyViewer: { kind: "always", id: (p) => p.type ?? 0, load: () => import("./legal/PolicyViewer") },
  Mine: { load: () => import("./mine/Mine") },
  UserInfo: { load: () => import("./profile/UserInfo") },
  AlterPassword: { load: () => import("./profile/AlterPassword") },
  VerifyOldPhoneNumber: { load: () => import("./phone/VerifyOldPhoneNumber") },
  BindPhoneNumber: { id: (p) => p.mode, load: () => import("./phone/BindPhoneNumber") },
  MyQRCode: { load: () => import("./profile/MyQRCode") },
  Settings: { load: () => import("./settings/Settings") },
  SubscribeSetting: { load: () => import("./settings/SubscribeSetting") },
  AboutUs: { load: () => import("./about/AboutUs") },
  QRLogin: { id: (p) => p.token, load: () => import("./console/QRLogin") },
  AnnualReport: { load: () => import("./report/AnnualReport") },
  PolicyNews: { load: () => import("./policies/PolicyNews") },
  PolicySubscribeSetting: { load: () => import("./policies/PolicySubscribeSetting") },
  WebView: { id: (p) => p.href, load: () => import("./policies/WebView") },
};
