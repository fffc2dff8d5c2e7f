// @vitest-environment jsdom
import { cleanup, fireEvent, render, screen, waitFor } from "@testing-library/react";
import { Provider } from "react-redux";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { AuthManager, confirm } from "@/common";
import { setUserInfo, signOut, store } from "@/store";
import { control } from "../../../../tests/support/service";
import { BindExistAccount } from "./BindExistAccount";

vi.mock("@/common/overlays", { spy: true });
vi.mock("@/common/navigation/useNav", async (original) => ({
  ...(await original()),
  useParams: () => ({ authType: "wechat", openID: "wx-6" }),
}));

const signedInAs = () => store.getState().common.hasSignedIn && store.getState().userInfo.user_id;
const press = (name: string) => fireEvent.click(screen.getByRole("button", { name }));
const type = (name: string, value: string) => fireEvent.change(screen.getByLabelText(name), { target: { value } });
const PATIENCE = { timeout: 15_000 };

beforeEach(() => {
  store.dispatch(signOut());
  store.dispatch(setUserInfo({ user_id: "6" }));
  AuthManager.setAuthInfo({ access_token: "demo-6", refresh_token: "r", expires_in: 7200, auth_time: Date.now() });
  render(
    <Provider store={store}>
      <BindExistAccount />
    </Provider>,
  );
});
afterEach(cleanup);

test("连按两次“绑定”只发一次", async () => {
  type("请输入账号", "13800000001");
  type("请输入密码", " abc123 ");
  press("绑定");
  press("绑定");
  await waitFor(() => expect(signedInAs()).toBe("1"), PATIENCE);
  expect(await control.requests({ path: "/v1/user/wechat/open/bind" })).toHaveLength(1);
});

test("确认跳过就用新账号进入", async () => {
  vi.mocked(confirm).mockResolvedValue(true);
  press("跳过");
  await waitFor(() => expect(signedInAs()).toBe("6"), PATIENCE);
});
