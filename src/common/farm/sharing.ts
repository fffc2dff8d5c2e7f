import { settings } from "@/platform/settings";
import type { FarmRecord, ResultRecord } from "@/records";
import { currentUserId } from "@/store";
import { fetchFarm } from "../api/farms";
import { listen } from "../events";
import { toast } from "../feedback";
import { parseList } from "../loading/parseList";
import { address, request, write } from "../request";
import { isOutOfReach } from "../request/result";
import { shareToWechat, wechatThumbnail } from "../shareToWechat";
import { announceFarmChange } from "./changes";

/** Makes a farm public or private; whatever shows the farm follows. */
export async function saveFarmSharing(farmID: string, on: boolean): Promise<ResultRecord> {
  const share = Number(on);
  const result = await request("setFarmSharingStatus", { path: [farmID], query: { share } });
  if (result.code === 200) await announceFarmChange(farmID, { share });
  else if (isOutOfReach(result.code)) void learnSharing(farmID, currentUserId());
  return result;
}

/** After a lost answer a farm may be public although its switch went back: asks until the server has told. */
async function learnSharing(farmID: string, asker: string | undefined): Promise<void> {
  if (currentUserId() !== asker) return;
  const { code, data } = await fetchFarm(farmID);
  if (code === 200 && data?.share != null) await announceFarmChange(farmID, { share: data.share });
  if (!isOutOfReach(code)) return;
  const stop = listen("connectionRestored", () => {
    stop();
    void learnSharing(farmID, asker);
  });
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
