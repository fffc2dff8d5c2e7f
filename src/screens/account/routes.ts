import type { RouteTable } from "@/common/navigation";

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
  UserInfo: {},
  AlterPassword: {},
  VerifyOldPhoneNumber: {},
  BindPhoneNumber: { id: (p) => p.mode },
  MyQRCode: {},
  Settings: {},
  SubscribeSetting: {},
  AboutUs: {},
  QRLogin: { id: (p) => p.token },
  AnnualReport: {},
  PolicyNews: {},
  PolicySubscribeSetting: {},
  WebView: { id: (p) => p.href },
};
