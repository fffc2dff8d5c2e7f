import { route } from "../../route";
import { regionsUnder } from "../../world/regions";

export const regionRoutes = [
  route("GET /common/region/hot/:level", ({ params, query }) => {
    const parentId = query.get("parent_id") ?? "";
    const regions = regionsUnder(Number(params.level), parentId);
    // Every level holds two names that a picker has to leave out.
    const unusable = [
      { region_id: `${parentId}98`, region_name: " " },
      { region_id: `${parentId}99`, region_name: "??区" },
    ];
    return regions.length > 0 ? [...regions, ...unusable] : [];
  }),
];
