import { numberIn, textIn } from "../../input";
import { type Call, route } from "../../route";
import { farmDetails, farmRow, landRow } from "../../views/farm";
import { type Farm, pointOfFarm } from "../../world/farms";
import { distance } from "../../world/geo";
import { liesIn } from "../../world/regions";

/** The farms that a user can come across: the shared ones, and those they manage. */
const discoverable = ({ world, user }: Call) =>
  [...world.farms.values()].filter((farm) => farm.share === 1 || world.relation(user, farm) !== 0);

const farmPoint = ({ world, user }: Call, farm: Farm, written: (degrees: number) => number | string) => ({
  farm_id: farm.id,
  farm_name: farm.farm_name,
  gps_x: written(farm.gpsx),
  gps_y: written(farm.gpsy),
  owner: world.relation(user, farm),
});

export const farmDiscoveryRoutes = [
  route("GET /farm/farm/near/list", (call) => {
    const middle = { lon: numberIn(call.query, "gpsX"), lat: numberIn(call.query, "gpsY") };
    const metres = numberIn(call.query, "distance") * 1000;
    return discoverable(call)
      .filter((farm) => distance(middle, pointOfFarm(farm)) <= metres)
      .map((farm) => farmPoint(call, farm, Number));
  }),

  route("GET /farm/farm/list/byRegionId", (call) => {
    const regionId = textIn(call.query, "region_id");
    return discoverable(call)
      .filter((farm) => liesIn(farm.region_id, regionId))
      .map((farm) => farmPoint(call, farm, String));
  }),

  route("GET /farm/farm", (call) => {
    const name = textIn(call.query, "farm_name");
    return discoverable(call)
      .filter((farm) => farm.farm_name.includes(name))
      .map((farm) => farmRow(call.world, call.user, farm, call.now));
  }),

  route("GET /farm/farm/:farm_id", ({ world, user, params }) => {
    const farm = world.farm(params.farm_id);
    const farmer = farm.principal_name ?? world.user(farm.owner_id).nick_name;
    return {
      farm: { ...farmDetails(user, farm), farmer, praise_num: farm.liked_by.length },
      land_parcel: world.landsOf(farm.id).map((land) => landRow(world, land)),
    };
  }),
];
