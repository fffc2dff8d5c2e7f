import type { Page } from "@playwright/test";
import { button, type ControlClient, expect, openDevice, openRoute, signInAtTools, test } from "./support";

const sharedPages = async (control: ControlClient) =>
  (await control.outbox()).filter(({ kind }) => kind === "wechat_share").map(({ body }) => body);

/** A browser cannot open WeChat, and offers to copy the link. */
async function share(page: Page) {
  await button(page, "分享").click();
  await button(page, "取消").click();
}

test("全景图带缩略图发到朋友圈；节点分享选中的传感器，没有传感器的不分享", async ({ page, control }) => {
  await signInAtTools(page);
  const own = { deviceName: "", owner: 1, whereToShare: "session" };
  const photo = page.waitForResponse(/device_id=D020001/);
  await openRoute(page, "ShareConfig", { ...own, deviceID: "D020001", deviceType: 2, whereToShare: "timeline" });
  await (await photo).finished();
  await expect(button(page, /^分享时段/)).toHaveCount(0);
  await share(page);

  await openRoute(page, "ShareConfig", { ...own, deviceID: "D060001", deviceType: 6 });
  await button(page, /^分享设备 (?!请选择)/).click();
  const second = page.getByRole("dialog").getByRole("button").nth(1);
  const sensorName = await second.innerText();
  await second.click();
  await share(page);

  await expect
    .poll(() => sharedPages(control))
    .toEqual([
      {
        title: "未命名设备·全景监测仪",
        webpageUrl: expect.stringContaining("/traceV3/#/share720?id=D020001-share-latest"),
        thumbImageUrl: expect.stringContaining("m_fixed,h_100,w_100"),
        scene: 1,
      },
      {
        title: "未命名设备·供电节点",
        description: `${sensorName} 传感器实时数据分享`,
        webpageUrl: expect.stringContaining("/traceV3/#/shareHome?id=D060001-share-"),
        scene: 0,
      },
    ]);
  expect(await control.queries("/v1/data/share/v2/D060001/6")).toMatchObject([{ sensor_version: /^S/ }]);

  const none = page.waitForResponse(/node_id=D060002/);
  await openRoute(page, "ShareConfig", { ...own, deviceID: "D060002", deviceType: 6 });
  await (await none).finished();
  await button(page, "分享").click();
  await expect(page.getByText("此节点下尚未绑定传感器，无法提供采集数据")).toBeVisible();
  expect(await control.count("/v1/data/share/v2/D060002/6")).toBe(0);
});

test("不知道开放范围时，访客只能分享今天", async ({ page, control }) => {
  await control.answer({ path: "/v1/device/common/open/notice/info/**", merge: { data: { open_range: null } } });
  await openDevice(page, "D011203");
  await button(page, "分享设备").click();
  await button(page, "分享给朋友").click();
  await button(page, /^分享时段/).click();
  await expect(page.getByRole("dialog").getByRole("button", { name: /\d+日/, disabled: false })).toHaveCount(1);
});
