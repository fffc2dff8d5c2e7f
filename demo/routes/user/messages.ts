import { route } from "../../route";

export const messageRoutes = [
  route("GET /user/log/type/unread", ({ world, user }) => {
    const unread: Record<number, number> = {};
    for (const { user_id, log_type, read } of world.messages)
      if (user_id === user.user_id && !read) unread[log_type] = (unread[log_type] ?? 0) + 1;
    return unread;
  }),
];
