import { expect, test, vi } from "vitest";
import { SocketClient } from "@/common";
import { setUserInfo, store } from "@/store";
import { RoomConnection } from "./RoomConnection";

test("whoever is still in the room after a renewal of the tokens comes back with the newest one", () => {
  vi.spyOn(SocketClient.prototype, "connect").mockReturnValue();
  vi.spyOn(SocketClient.prototype, "addListener").mockImplementation((kind, listener) => {
    if (kind === "onopen") (listener as () => void)();
  });
  const send = vi.spyOn(SocketClient.prototype, "send").mockReturnValue(true);

  store.dispatch(setUserInfo({ user_id: "1", token: "old" }));
  const connection = new RoomConnection("D020001", () => {});
  store.dispatch(setUserInfo({ user_id: "1", token: "new" }));
  connection.enter();
  connection.leave();
  expect(send.mock.calls[0]).toEqual(["S10003", { userId: "1", token: "new" }]);
});
