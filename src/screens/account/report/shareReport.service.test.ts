import { expect, test } from "vitest";
import { setUserInfo, store } from "@/store";
import { control, demo } from "../../../../tests/support/service";
import { shareReport } from "./shareReport";

test("分享出去的是我自己的报告，发朋友圈不带说明", async () => {
  store.dispatch(setUserInfo({ user_id: "42" }));
  await shareReport("wx_friend");
  await shareReport("wx_timeline");

  const card = {
    title: "澄垄农场·年度报告",
    webpageUrl: `${demo.origin}/year/#/?user_id=42`,
    thumbImageUrl: `${demo.origin}/oss/demo/annual-report.jpg?x-oss-process=image/resize,m_fixed,h_100,w_100`,
  };
  expect((await control.outbox()).map(({ body }) => body)).toEqual([
    { ...card, scene: 0, description: "这一年，澄垄陪您成长" },
    { ...card, scene: 1 },
  ]);
});
