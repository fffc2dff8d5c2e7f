import { fieldsOf } from "../../input";
import { refuse } from "../../reply";
import { route } from "../../route";
import { unitName } from "../../world/dictionaries";
import type { Farm } from "../../world/farms";
import { nearestCounty } from "../../world/regions";
import { ownFarm } from "./own";

const [WAITING, PASSED, FAILED] = [1, 2, 3];
const REACTIONS_TO_VERDICT = 60;
/** The auditor cannot reach this number. */
const DEAD_PHONE = "00000000";

export const auditRoutes = [
  route("PUT /farm/farm/audit", (call) => {
    const form = fieldsOf<Farm & { farmer: string; farmer_phone: string }>(call.body);
    const farm = ownFarm(call, form.id);
    const { farm_name = "", address = "", gpsx = farm.gpsx, gpsy = farm.gpsy, farmer, farmer_phone } = form;
    const { unit_id, farm_desc, certificate, image_url, video_url } = form;
    if (!farmer || !farmer_phone) refuse(400, "负责人和联系电话不能为空");
    if (!Number.isFinite(Number(form.area)) || !unitName(unit_id)) refuse(400, "农场面积错误");

    if (gpsx !== farm.gpsx || gpsy !== farm.gpsy) farm.region_id = nearestCounty({ lat: gpsy, lon: gpsx }).region_id;
    Object.assign(farm, { farm_name, address, gpsx, gpsy, area: Number(form.area), unit_id, farm_desc });
    Object.assign(farm, { certificate, image_url, video_url, principal_name: farmer, principal_phone: farmer_phone });
    farm.audit_status = WAITING;
    call.demo.later(() => {
      farm.audit_status = farm.principal_phone === DEAD_PHONE ? FAILED : PASSED;
    }, REACTIONS_TO_VERDICT);
  }),
];
