import { expect, fingersOn, openRoute, RECORDED, signInAtTools, swipe, test } from "./support";

const LAND = { landID: "L101", landName: "1号番茄地", farmID: "F1", mode: "add" };
const RUN = { start_drying_time: Date.UTC(2024, 6, 1), stop_drying_time: Date.UTC(2024, 6, 2) };
const LAYER = { room_id: "H4", layer_id: "H4-0", layer_name: "上层设备", ...RUN };

test.use({ hasTouch: true, viewport: { width: 390, height: 600 } });

for (const [route, params, name] of [
  ["AddLandForewarning", LAND, "提醒时段上限"],
  ["ColorPicker", { initColor: "#808080" }, "红"],
  ["BarnChart", LAYER, "温度与重量的显示范围"],
] as const) {
  test(`${name}：手指上下滚动页面不改数值，手掌碰到也抢不走`, async ({ page }) => {
    await signInAtTools(page);
    await openRoute(page, route, params);
    const slider = page.getByRole("slider", { name, exact: true });
    const position = async () =>
      (await slider.getAttribute("aria-valuetext")) ?? (await slider.getAttribute("aria-valuenow"));
    await slider.scrollIntoViewIfNeeded();
    const before = await position();

    await swipe(slider, [-30, -120]);
    await swipe(slider, [-30, 120]);
    expect(await position()).toBe(before);

    const { touch } = await fingersOn(slider);
    const at = (x: number, y = 0) => ({ x, y });
    await touch("touchStart", [at(0)]);
    await touch("touchMove", [at(-30, 2)]);
    await touch("touchMove", [at(-60)]);
    let dragged = before;
    const restsElsewhere = async () => {
      const last = dragged;
      dragged = await position();
      return dragged !== before && dragged === last;
    };
    await expect.poll(restsElsewhere).toBe(true);
    await touch("touchStart", [at(-60), at(10, 10)]);
    await touch("touchMove", [at(-60), at(40, 10)]);
    await touch("touchMove", [undefined, at(60, 10)]);
    await touch("touchMove", [undefined, at(90, 10)]);
    await touch("touchEnd", []);
    expect(await position()).toBe(dragged);
  });
}

test("滚轮只跟着转它的手指，手掌碰到也转不动", async ({ page }) => {
  await signInAtTools(page);
  await openRoute(page, "TimePicker", { type: "single", time1: { hour: 8, minute: 30 }, callback: RECORDED });
  const hours = page.getByRole("slider").first();
  const { touch } = await fingersOn(hours);
  const at = (y: number) => ({ x: 0, y });
  await touch("touchStart", [at(0)]);
  await touch("touchMove", [at(-20)]);
  await touch("touchMove", [at(-40)]);
  await touch("touchStart", [at(-40), at(-10)]);
  for (const y of [10, 50, 90]) await touch("touchMove", [at(-40), at(y)]);
  // They rest, so that the wheel isn't flung.
  await page.waitForTimeout(200);
  await touch("touchEnd", []);
  await expect(hours).toHaveAttribute("aria-valuetext", "09");
});
