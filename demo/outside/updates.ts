import { openRoute } from "../route";

export const updateRoutes = [openRoute("GET /site/version.json", () => ({ version: "1.0.0" }))];
