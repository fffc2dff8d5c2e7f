import { route } from "../../route";
import { ROBOT } from "../../world/users";

export const userSearchRoutes = [
  route("GET /back2Api/user/back/user/filter", () => []),

  route("GET /back2Api/user/back/user/filter/:keyword", ({ world, params: { keyword } }) =>
    [...world.users.values()]
      .filter(
        ({ user_id, phone, nick_name }) =>
          user_id !== ROBOT && (phone?.includes(keyword) || nick_name?.includes(keyword)),
      )
      .map(({ user_id, nick_name, phone, head_picture }) => ({ user_id, nick_name, phone, head_picture })),
  ),
];
