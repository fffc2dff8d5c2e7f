// A file of its own, because its browser starts with a camera that films a label.
import { mkdtemp, rm } from "node:fs/promises";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { test as base, button, expect, openRoute, shownRoute, signInAtTools } from "./support";
import { qrPicture } from "./support/scan";

const test = base.extend({
  launchOptions: [
    async ({ launchOptions }, provide) => {
      const folder = await mkdtemp(join(tmpdir(), "kolmira-camera-"));
      const film = join(folder, "label.mjpeg");
      const background = "#7a8f6b";
      await qrPicture("z")
        .rotate(9, { background })
        .resize(640, 480, { fit: "contain", background })
        .jpeg()
        .toFile(film);
      const fakes = ["--use-fake-device-for-media-stream", "--use-fake-ui-for-media-stream"];
      await provide({ ...launchOptions, args: [...fakes, `--use-file-for-fake-video-capture=${film}`] });
      await rm(folder, { recursive: true });
    },
    { scope: "worker" },
  ],
});

test("摄像头对着标签只查一次；别的页面盖住时摄像头关掉，回来再扫", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "QRCodeScanner");
  await expect(page.getByRole("heading", { name: "多功能相机基本信息" })).toBeVisible();
  const stream = await page.locator("video").evaluateHandle((view: HTMLVideoElement) => view.srcObject as MediaStream);
  await button(page, "确认").click();

  await expect.poll(() => shownRoute(page)).toMatchObject({ name: "DeviceDetail", params: { deviceID: "D119001" } });
  await expect.poll(() => stream.evaluate(({ active }) => active)).toBe(false);
  expect(await control.count("/v1/device/config/scan/**")).toBe(1);

  await button(page, "返回").click();
  await expect(page.getByRole("heading", { name: "多功能相机基本信息" })).toBeVisible();
});
