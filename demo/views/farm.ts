import type { World } from "../world";
import { unitName } from "../world/dictionaries";
import type { Farm } from "../world/farms";
import type { Land } from "../world/lands";
import type { User } from "../world/users";
import { todaysWarnings } from "../world/warnings/logs";
import { weatherAt } from "../world/weather";

function farmBasics({ id, farm_name, address, gpsx, gpsy, area, unit_id, image_url, share, audit_status }: Farm) {
  return { id, farm_name, address, gpsx, gpsy, area, unit_name: unitName(unit_id), image_url, share, audit_status };
}

/** A farm as lists give it. */
export function farmRow(world: World, user: User, farm: Farm, now: number) {
  const weather = farm.has_weather ? weatherAt(world, farm, now) : undefined;
  return {
    ...farmBasics(farm),
    owner: world.relation(user, farm),
    weather: weather && [Number(weather.tmp), null, weather.cond_code],
  };
}

/** A farm as its own pages give it: with `is_owner` where lists have `owner`. */
export function farmDetails({ user_id }: User, farm: Farm) {
  const { unit_id, principal_name, principal_phone, farm_desc, certificate, video_url } = farm;
  return {
    ...farmBasics(farm),
    unit_id,
    principal_name,
    principal_phone,
    farm_desc,
    certificate,
    video_url,
    is_owner: Number(farm.owner_id === user_id),
    is_collected: Number(farm.followers.includes(user_id)),
    is_liked: Number(farm.liked_by.includes(user_id)),
    like_num: farm.liked_by.length,
    fans_num: farm.followers.length,
  };
}

export function landRow(world: World, land: Land) {
  return {
    ...land,
    warning_num: todaysWarnings(world, land.land_parcel_id).length,
    area_unit_name: unitName(land.area_unit_id),
    farm_name: world.farms.get(land.farm_id)?.farm_name,
  };
}
