import { fieldsOf, listOf, textIn } from "../../input";
import { page, refuse } from "../../reply";
import { type Call, route } from "../../route";
import { CROP_TYPES, type Crop, cropsOf, HOT_CROP_TYPES, typeOfCrop } from "../../world/crops";
import { setMember } from "../../world/lists";
import { ownFarm, ownLand } from "./own";
import { visibleFarm } from "./visible";

function cropRow({ land_ids: _, ...crop }: Crop) {
  const { crop_main_classify_id, crop_main_classify_name, crop_name } = typeOfCrop(crop) ?? {};
  return { ...crop, crop_main_classify_id, crop_main_classify_name, crop_sub_classify_name: crop_name };
}

const visibleCrops = (call: Call, farmId: string) => cropsOf(call.world, visibleFarm(call, farmId).id);

function ownCrop(call: Call, id: string, farmId: string) {
  const crops = cropsOf(call.world, ownFarm(call, farmId).id);
  return crops.find((crop) => crop.id === id) ?? refuse(404, "作物不存在");
}

/** What the form may set; a typed price comes as a text. */
function formFields(body: unknown) {
  const fields = fieldsOf<Crop>(body);
  const { brand_name, brand_pictures = "", brand_desc, price_unit, crop_sub_classify_id } = fields;
  const price = String(fields.price ?? "") ? Number(fields.price) : undefined;
  if (!brand_name) refuse(400, "作物名称不能为空");
  if (!typeOfCrop(fields)) refuse(400, "作物类型不存在");
  if (Number.isNaN(price)) refuse(400, "作物售价错误");
  return { brand_name, brand_pictures, brand_desc, price, price_unit, crop_sub_classify_id };
}

export const cropRoutes = [
  route("GET /farm/crop/classify/sub/hot", () => HOT_CROP_TYPES),
  route("GET /farm/crop/classify/sub/condition", ({ query }) => {
    const found = CROP_TYPES.filter(({ crop_name }) => crop_name.includes(query.get("crop_name") ?? ""));
    return page(found, query);
  }),

  route("GET /farm/crop/v2/brand/list/:farm_id", (call) => visibleCrops(call, call.params.farm_id).map(cropRow)),
  route("GET /farm/crop/v2/brand/list", (call) =>
    page(visibleCrops(call, textIn(call.query, "farm_id")).map(cropRow), call.query),
  ),

  route("GET /farm/crop/v2/brand/:id", (call) => {
    const crop = call.world.crops.get(call.params.id) ?? refuse(404, "作物不存在");
    visibleFarm(call, crop.farm_id);
    return cropRow(crop);
  }),

  route("POST /farm/crop/v2/brand/:farm_id", (call) => {
    const crop = { farm_id: ownFarm(call, call.params.farm_id).id, land_ids: [], ...formFields(call.body) };
    const id = call.world.newId("R");
    call.world.crops.set(id, { id, ...crop });
    return id;
  }),

  route("PUT /farm/crop/v2/brand/:id/:farm_id", (call) => {
    Object.assign(ownCrop(call, call.params.id, call.params.farm_id), formFields(call.body));
  }),

  route("DELETE /farm/crop/v2/brand/:id/:farm_id", (call) => {
    call.world.crops.delete(ownCrop(call, call.params.id, call.params.farm_id).id);
  }),

  // Alone among the lists, this one counts its pages from 1.
  route("GET /farm/landparcel/brand/:land_id", (call) => {
    const { land_parcel_id, farm_id } = call.world.land(call.params.land_id);
    const grown = visibleCrops(call, farm_id).filter(({ land_ids }) => land_ids.includes(land_parcel_id));
    const query = new URLSearchParams(call.query);
    query.set("page_no", String(Number(query.get("page_no") ?? 1) - 1));
    return page(grown.map(cropRow), query);
  }),

  route("POST /farm/landparcel/brand/bind", (call) => {
    const fields = fieldsOf<{ land_parcel_id: string; brand_id_list: unknown }>(call.body);
    const { land_parcel_id, farm_id } = ownLand(call, fields.land_parcel_id);
    const chosen = listOf(fields.brand_id_list).map((id) => ownCrop(call, id, farm_id));
    for (const crop of cropsOf(call.world, farm_id)) setMember(crop.land_ids, land_parcel_id, chosen.includes(crop));
  }),

  route("DELETE /farm/landparcel/brand/unBind", (call) => {
    const { land_parcel_id, farm_id } = ownLand(call, textIn(call.query, "land_parcel_id"));
    setMember(ownCrop(call, textIn(call.query, "brand_id"), farm_id).land_ids, land_parcel_id, false);
  }),
];
