import { route } from "../../route";

export const signOutRoutes = [
  route("PUT /user/exit", ({ demo, headers }) => demo.tokens.endSession(headers.authorization)),
];
