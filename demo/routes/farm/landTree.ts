import { route } from "../../route";

export const landTreeRoutes = [
  route("GET /farm/farm/landparcel/associate", ({ world, user }) =>
    world.farmsOf(user).map(({ id, farm_name }) => ({
      farm: { id, farm_name },
      land_parcel: world
        .landsOf(id)
        .map(({ land_parcel_id, land_parcel_name }) => ({ id: land_parcel_id, land_parcel_name })),
    })),
  ),
];
