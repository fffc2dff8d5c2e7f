import type { Page } from "@playwright/test";
import {
  button,
  expect,
  expectToast,
  field,
  holdBack,
  openRoute,
  radio,
  type Slices,
  shown,
  signIn,
  signInAtTools,
  slide,
  tab,
  test,
} from "./support";

const ITEM = "/v1/farm/plan/item";
const LIST = `${ITEM}/today/list/**`;
const FIRST = "1号番茄地追肥";
const taskInfo = { id: "T1", farm_plan_id: "J1" };

test.use({ hasTouch: true });

async function choose(page: Page, opener: string, action: string) {
  await button(page, opener).tap();
  await button(page, action).tap();
}

async function pickPhoto(page: Page, opener: string) {
  const chooser = page.waitForEvent("filechooser");
  await choose(page, opener, "相册");
  await (await chooser).setFiles("src/assets/app/icon.png");
}

async function openFirstTask(page: Page, slices?: Slices) {
  await signInAtTools(page, 1, slices);
  await openRoute(page, "TaskList", { type: "incharge", status: "pending" });
  await button(page, FIRST).tap();
  await expect(shown(page, "东头三垄已经施完了。")).toBeVisible();
}

test("按身份和状态看任务，只有负责人能滑动删除", async ({ page, control }) => {
  await signIn(page);
  await button(page, "指派给我 35 待办").tap();
  await expect(button(page, FIRST)).toContainText("人员：小禾、阿麦、木瓜");
  await tab(page, "全部").tap();
  await expect.poll(() => control.count(LIST)).toBe(2);
  await tab(page, "已完成").tap();
  await expect(button(page, "18号小麦地追肥")).toBeVisible();
  await expect(button(page, /^删除/)).toHaveCount(0);
  await choose(page, "指派给我，切换", "我负责的");
  await expect(shown(page, "无已完成状态的任务")).toBeVisible();

  await tab(page, "待办").tap();
  await slide(button(page, FIRST), [-120, 0]);
  await choose(page, `删除${FIRST}`, "确认");
  await expect(button(page, /号.*地/).filter({ hasText: "人员" })).toHaveCount(7);
  await expect(button(page, FIRST)).toBeHidden();
  const asked = (await control.requests({ path: LIST })).map(
    ({ path, query }) => `${path.slice(-4)} ${query.statusStr}`,
  );
  expect(asked).toEqual(["F1/2 6", "F1/2 2-5-6", "F1/2 2", "F1/1 2", "F1/1 6", "F1/1 6"]);
});

test("通知和推迟只改列表里的那一行，天数不对不发请求，重发不多推迟", async ({ page, control }) => {
  await control.setState({ reaction_ms: null });
  await openFirstTask(page);
  await choose(page, "更多", "通知");
  await button(page, "确认").tap();
  await expect(shown(page, "通知了任务人员")).toBeVisible();

  await choose(page, "更多", "推迟");
  await field(page, "推迟天数").fill("0");
  await button(page, "确认").tap();
  await expectToast(page, "推迟天数必须为大于0的整数");
  await choose(page, "更多", "推迟");
  await field(page, "推迟天数").fill("30");
  await button(page, "确认").tap();
  await expect(shown(page, "推迟天数：30")).toBeVisible();
  expect(await control.queries(`${ITEM}/delay/F1/J1/T1`)).toEqual([{ days: "30", reason: "" }]);

  await button(page, "返回").tap();
  const { data } = await control.api<{ start_time: string; end_time: string }>(1, "GET", `${ITEM}/detail/F1/J1/T1`);
  await expect(button(page, FIRST)).toContainText(`${data.start_time.slice(5)} ~ ${data.end_time.slice(5)}已通知`);
  expect(await control.count(LIST)).toBe(1);

  // The server delays it, but its answer is lost: sending again adds no further day.
  await page.route(/item\/delay/, (route) => route.fetch().then(() => route.abort()));
  await button(page, FIRST).tap();
  await choose(page, "更多", "推迟");
  await button(page, "确认").tap();
  const question = page.getByRole("alertdialog", { name: "发送失败" });
  await question.getByRole("button", { name: "确认" }).tap();
  await expect(shown(page, "推迟天数：1")).toHaveCount(1);
  await button(page, "返回").tap();
  expect(await control.count(`${ITEM}/delay/F1/J1/T1`)).toBe(2);
});

test("作废、恢复和删除之后列表重新加载，被拒绝之后也一样", async ({ page, control }) => {
  await openFirstTask(page);
  await control.answer({ path: `${ITEM}/cancel/**`, body: { code: 400, msg: "计划已锁定" } });
  await choose(page, "更多", "作废");
  await button(page, "确认").tap();
  await expectToast(page, "计划已锁定");

  await choose(page, "更多", "作废");
  await field(page, "更改理由").fill("雨&雪");
  await button(page, "确认").tap();
  await expect(shown(page, "原因：雨&雪")).toBeVisible();
  await choose(page, "恢复", "确认");
  await expect(shown(page, "状态：待办")).toBeVisible();

  await choose(page, "更多", "删除");
  await button(page, "确认").tap();
  await expect(button(page, "2号草莓地除草")).toBeVisible();
  await expect(button(page, FIRST)).toBeHidden();
  expect(await control.count(LIST)).toBe(5);
});

test("完成任务：重试只传还缺的照片，反馈随后能看到", async ({ page, control }) => {
  await openFirstTask(page);
  await choose(page, "完成任务", "确认");
  await pickPhoto(page, "上传图片(最多上传5张)");
  await field(page, "工作时长").fill("1.5");
  await radio(page, "3星").first().tap();
  await page
    .getByTestId("mask")
    .last()
    .tap({ position: { x: 350, y: 20 } });
  expect(await control.count("/oss/**", "PUT")).toBe(0);

  // A large photo takes a phone a second to read: "完成" waits for it.
  await page.evaluate(() => {
    const read = createImageBitmap;
    window.createImageBitmap = async (file: ImageBitmapSource) => {
      await new Promise((resolve) => setTimeout(resolve, 1000));
      return read(file);
    };
  });
  await pickPhoto(page, "添加图片4");
  await control.answer({ method: "GET", path: "/oss/**", delay_ms: 600_000, times: null });
  await control.answer({ method: "PUT", path: "/oss/**", status: 403 });
  await control.answer({ path: `${ITEM}/feedback/F1/T1`, body: { code: 500, msg: "服务繁忙" } });
  for (const complaint of ["图片上传失败", "服务繁忙"]) {
    await button(page, "完成").tap();
    await expectToast(page, complaint);
  }
  // Its stored copy has not come.
  const photo = button(page, "图片1").locator("img");
  expect(await photo.evaluate((picture: HTMLImageElement) => picture.naturalWidth)).toBeGreaterThan(0);
  await control.clearAnswers();
  const answerDetail = await holdBack(page, /item\/detail/);
  await button(page, "完成").tap();
  await expect(page.getByRole("dialog")).toBeHidden();
  await expect(shown(page, "状态：已完成")).toBeVisible();
  await answerDetail();
  expect(await control.count("/oss/**", "PUT")).toBe(3);
  await expect.poll(async () => (await button(page, "返回").boundingBox())?.x).toBeLessThan(8);

  await button(page, "查看反馈详情").first().tap();
  await expect(shown(page, "3人 x 1.5小时")).toBeVisible();
  await expect(page.getByRole("img", { name: /星$/ }).first()).toHaveAccessibleName("3星");
  await button(page, "查看图片2").tap();
  await expect(page.getByRole("dialog", { name: "查看图片" })).toContainText("2 / 2");
  expect(await control.count(LIST)).toBe(3);
});

test("完成的请求没有送到，别人先完成了：不说成功，填好的工时还在", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "TaskDetail", { taskInfo: { id: "T66", farm_plan_id: "J2" }, farmID: "F5" });
  await choose(page, "完成任务", "确认");
  await field(page, "工作时长").fill("2");
  await page.route(/item\/feedback/, (route) => route.abort(), { times: 1 });
  await button(page, "完成").tap();
  await expectToast(page, "服务未相应");
  await control.api(8, "POST", `${ITEM}/feedback/F5/T66`, { staff_num: 1, hour_num: 9 });
  await button(page, "完成").tap();
  await expectToast(page, "任务状态已改变，请刷新");
  await expect(field(page, "工作时长")).toHaveValue("2");
});

test("动态里发文字和图片，没发出去的文字回到输入框，图片可以重发", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "TaskDetail", { taskInfo: { ...taskInfo, id: "T2" } });
  await expect(shown(page, "暂无动态")).toBeVisible();
  const input = field(page, "可发送消息，不可删除记录");
  await control.answer({ path: `${ITEM}/message/T2`, body: { code: 500, msg: "服务繁忙" } });
  await input.fill("草已除完");
  await button(page, "发送").tap();
  await expectToast(page, "服务繁忙");
  await expect(input).toHaveValue("草已除完");
  await control.api(1, "PUT", `${ITEM}/cancel/F1/J1/T2?reason=`);
  await input.press("Enter");
  await expect(shown(page, "草已除完")).toBeVisible();
  await expect(input).toHaveValue("");
  await expect(shown(page, "状态：已作废"), "the task agrees with its timeline").toBeVisible();
  await input.pressSequentially("草已除完了");
  await expect(input, "what begins like the last message is a new one").toHaveValue("草已除完了");
  await input.fill("");

  await control.answer({ method: "PUT", path: "/oss/**", status: 403 });
  await pickPhoto(page, "选择图片");
  const question = page.getByRole("alertdialog", { name: "发送失败" });
  await expect(question).toContainText("图片上传失败 是否重新发送？");
  await question.getByRole("button", { name: "确认" }).tap();
  await expect(button(page, "查看图片")).toBeVisible();
});

test("留言到了、答复却丢了：没连上时再发，文字还在；连上就再发，照片和文字都不会有两份", async ({ page, control }) => {
  // On a farm people may go by other names than in their profiles.
  await openFirstTask(page, { userInfo: { nick_name: "禾苗" } });
  let [isCut, hasLeft] = [true, false];
  await page.route(/\/v1\/farm\//, async (route) => {
    if (!isCut) return route.fallback();
    if (/item\/message/.test(route.request().url())) {
      await route.fetch();
      hasLeft = true;
    }
    await route.abort();
  });
  const input = field(page, "可发送消息，不可删除记录");
  await input.fill("西头也施完了");
  await button(page, "发送").tap();
  await expect.poll(() => hasLeft).toBe(true);
  await expect(input).toHaveValue("西头也施完了");
  // The app allows the clocks two seconds.
  await page.waitForTimeout(3500);
  const asked = page.waitForRequest(/item\/log/);
  await button(page, "发送").tap();
  await asked;
  await expect(input).toHaveValue("西头也施完了");

  isCut = false;
  // Unless the timeline was faster, and has emptied the field.
  if (await input.inputValue()) await button(page, "发送").tap();
  await expect(shown(page, "西头也施完了")).toBeVisible();
  await expect(input).toHaveValue("");
  expect(await control.count(`${ITEM}/message/T1`)).toBe(1);

  isCut = true;
  await pickPhoto(page, "选择图片");
  const question = page.getByRole("alertdialog", { name: "发送失败" });
  await expect(question).toContainText("可能已经送达");
  isCut = false;
  await question.getByRole("button", { name: "确认" }).tap();
  await expect(question).toBeHidden();
  await expect(button(page, "查看图片")).toHaveCount(2);
  expect(await control.count(`${ITEM}/message/T1`)).toBe(2);
});

test("任务记着自己的农场；空的答复不清掉任务", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "TaskDetail", { taskInfo: { id: "T67", farm_plan_id: "J2" }, farmID: "F5" });
  await expect(shown(page, "状态：待办")).toBeVisible();
  await expect(button(page, "更多")).toBeHidden();
  await expect(button(page, "完成任务")).toBeHidden();

  await control.answer({ path: `${ITEM}/detail/F5/J2/T67`, merge: { data: null } });
  const answerDetail = await holdBack(page, /item\/detail/);
  await button(page, "刷新动态").tap();
  await answerDetail();
  await expect(shown(page, "状态：待办")).toBeVisible();
});

test("通知任务后收到推送，点开的是别的农场的任务；再来的推送刷新开着的那一页，填了一半的反馈还在", async ({
  page,
  control,
}) => {
  await signInAtTools(page);
  await openRoute(page, "ProductionList", { stat: { production_un_collected_count: 45 } });
  await expect.poll(control.sockets).toMatchObject([{ user_id: "1" }]);
  const notifyAndOpen = async (day: string) => {
    const times = new URLSearchParams({ start_time: `2030-${day} 08:00`, end_time: `2030-${day} 18:00` });
    await control.api(1, "PUT", `${ITEM}/distribute/T66/F5?${times}`);
    await button(page, /^您有一个新任务/).tap();
    await expect(shown(page, `时间：${day} 08:00 ~ ${day} 18:00`)).toBeVisible();
  };
  await notifyAndOpen("05-01");
  await choose(page, "完成任务", "确认");
  await pickPhoto(page, "上传图片(最多上传5张)");
  await field(page, "工作时长").fill("1.5");
  await notifyAndOpen("05-02");

  await button(page, "完成").tap();
  await button(page, "查看反馈详情").tap();
  await expect(shown(page, "1人 x 1.5小时")).toBeVisible();
  await expect(button(page, "查看图片1")).toBeVisible();
  await button(page, "关闭").tap();
  await button(page, "返回").tap();
  await button(page, "1号地番茄第一批").tap();
  await expect(shown(page, "土地租金")).toBeVisible();
});

test("从消息打开的任务没加载出来就直说，重试后能操作", async ({ page, control }) => {
  await signInAtTools(page);
  await openRoute(page, "MessageList", { title: "任务动态消息", type: 13 });
  await control.answer({ path: `${ITEM}/detail/F1/J1/T1`, body: { code: 500, msg: "服务繁忙" } });
  await button(page, /给您指派了一项新任务/)
    .first()
    .tap();
  await expect(shown(page, "加载失败")).toBeVisible();
  await expect(shown(page, /其他农场的任务/)).toBeVisible();
  await expect(button(page, "更多")).toBeHidden();
  await button(page, "重试").tap();
  await expect(button(page, "完成任务")).toBeVisible();
});

test("排产计划按是否收获分开，详情里一类开销失败不影响其余", async ({ page, control }) => {
  const costs = "/v1/farm/production/cost/log/data/total/F1/P2";
  const stat = { production_count: 48, production_un_collected_count: 45, production_collected_count: 3 };
  await signInAtTools(page);
  await openRoute(page, "ProductionList", { type: 1, stat });
  await expect(shown(page, "已收获")).toHaveCount(3);
  await tab(page, "全部(48)").tap();
  await expect(button(page, "2号地草莓第一批")).toContainText(/种植面积：17亩.*进行中/);

  await control.answer({ path: costs, query: { type: "3" }, body: { code: 500, msg: "服务繁忙" } });
  await button(page, "2号地草莓第一批").tap();
  await expectToast(page, "服务繁忙");
  await expect(shown(page, "22%")).toBeVisible();
  await expect(shown(page, "农机")).toHaveCount(2);
  await expect(shown(page, "人工")).toHaveCount(1);
  expect((await control.queries(costs)).map(({ type }) => type).sort()).toEqual(["1", "2", "3"]);

  // The others are there at once. What was cut off is asked for again, and joins them.
  await button(page, "返回").tap();
  await control.answer({ path: costs, query: { type: "2" }, status: 502 });
  await button(page, "2号地草莓第一批").tap();
  await expect(shown(page, "人工")).toHaveCount(2);
  await expect(shown(page, "农机")).toHaveCount(2);
});
