import { settings } from "@/platform/settings";
import type { FarmRecord, ResultRecord } from "@/records";
import { toast } from "../feedback";
import { parseList } from "../loading/parseList";
import { address, request, write } from "../request";
import { shareToWechat, wechatThumbnail } from "../shareToWechat";
import { announceFarmChange } from "./changes";

/** Makes a farm public or private; whatever shows the farm follows. */
export async function saveFarmSharing(farmID: string, on: boolean): Promise<ResultRecord> {
  const share = Number(on);
  const result = await request("setFarmSharingStatus", { path: [farmID], query: { share } });
  if (result.code === 200) await announceFarmChange(farmID, { share });
  return result;
}

/** Sends a farm's share page to a WeChat chat (scene 0) or to the timeline (scene 1). */
export async function shareFarmToWechat(farm: Partial<FarmRecord>, scene: 0 | 1): Promise<void> {
  const made = await write(request("createFarmShareID", { path: [farm.id] }));
  if (!made) return;
  if (!made.data) return toast("分享id为空");

  const [picture] = parseList(farm.image_url);
  await shareToWechat({
    title: `${farm.farm_name ?? ""}·澄垄认证 优选品质`,
    description: settings.slogan,
    webpageUrl: address("shareFarmURL", [], { shareId: made.data }),
    scene,
    ...(picture && { thumbImageUrl: wechatThumbnail(picture) }),
  });
}
