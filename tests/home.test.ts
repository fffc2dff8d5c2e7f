import type { Page } from "@playwright/test";
import {
  boardTabs,
  button,
  type ControlClient,
  cardTitles,
  expect,
  expectToast,
  farmTitle,
  pull,
  shownRoute,
  signIn,
  signInByForm,
  storedState,
  tab,
  test,
  turnWheel,
} from "./support";

const FARM_LIST = "/v1/farm/farm/v2/list";

const shareSwitch = (page: Page) => page.getByRole("switch", { name: "共享农场" });
const badge = (page: Page) => page.getByRole("img", { name: "有新内容" });

const asked = (control: ControlClient, method: string, path: string) => control.requests({ method, path });
const refusal = (msg: string) => ({ code: 500, msg });

async function switchTo(page: Page, farm: string) {
  await farmTitle(page).click();
  await button(page, farm).click();
  await expect(farmTitle(page)).toContainText(farm);
}

async function visitAnotherTab(page: Page) {
  await tab(page, "工具").click();
  await expect(farmTitle(page)).toBeHidden();
  await tab(page, "首页").click();
}

test.describe("看板", () => {
  test("打开就看到农场、第一块看板和今日任务；别人的看板不能加图表", async ({ page }) => {
    await signIn(page, 1);
    await expect(farmTitle(page)).toHaveText("青禾示范农场审核通过");
    await expect(boardTabs(page)).toHaveText(["综合", "设备", "统计", "天气"]);
    await expect(cardTitles(page)).toHaveText(["排产投入", "今日任务", "未来3~10天天气预报", "实时天气"]);
    await expect(button(page, "添加图表")).toBeAttached();

    await button(page, "指派给我 35 待办").click();
    await expect.poll(() => shownRoute(page)).toMatchObject({ name: "TaskList" });
    await button(page, "返回").click();

    await boardTabs(page).last().click();
    await expect(cardTitles(page).first()).toHaveText("实时天气");
    await expect(button(page, "添加图表")).toHaveCount(0);
  });

  test("换了农场，旧看板立刻撤下，迟到的回答也不会回来；默认看板建在被问的农场上", async ({ page, control }) => {
    await signIn(page, 1);
    await expect(boardTabs(page)).toHaveCount(4);
    let answerLate = () => {};
    const held = new Promise<void>((resolve) => (answerLate = resolve));
    await page.route("**/farm/board/list/F2", (route) => held.then(() => route.continue()));

    await switchTo(page, "河湾新农场");
    await expect(boardTabs(page)).toHaveCount(0);
    await expect(cardTitles(page)).toHaveCount(0);
    await switchTo(page, "北坡农场");
    answerLate();
    await expect.poll(() => asked(control, "GET", "/v1/farm/board/list/F2")).toHaveLength(2);
    await expect(boardTabs(page)).toHaveText(["北坡概况", "旧看板"]);

    await switchTo(page, "河湾新农场");
    await expect(boardTabs(page)).toHaveText(["默认看板"]);
    await expect(cardTitles(page)).toHaveText(["今日任务", "实时天气"]);
    expect(await asked(control, "POST", "/v1/farm/board/*")).toMatchObject([{ path: "/v1/farm/board/F2" }]);
  });

  test("看板没加载出来可以重试", async ({ page, control }) => {
    await control.answer({ path: "/v1/farm/board/list/F1", body: refusal("服务繁忙") });
    await signIn(page, 1);
    await expectToast(page, "服务繁忙");
    await button(page, "重试").click();
    await expect(boardTabs(page)).toHaveCount(4);
  });

  test("五十张图表的看板能一直滚到底", async ({ page, control }) => {
    const charts = Array.from({ length: 50 }, (_, seq) => {
      const device_id = `D0100${String(11 + (seq % 15))}`;
      return {
        type: 4 + (seq % 2),
        seq,
        config: { device_id, device_type: 1, device_name: `监测仪${seq}`, period: 0 },
      };
    });
    const board = { board_id: "B1", name: "综合", chart_config: JSON.stringify(charts) };
    await control.api(1, "PUT", "/v1/farm/board/F1", board);
    await signIn(page, 1);

    await expect(cardTitles(page).first()).toBeInViewport();
    await expect(async () => {
      await button(page, "添加图表").scrollIntoViewIfNeeded();
      await expect(cardTitles(page)).toHaveCount(50, { timeout: 500 });
    }).toPass();
  });

  test("换成深色只是重画，选中的看板不变，也不重新加载", async ({ page, control }) => {
    await signIn(page, 1);
    await boardTabs(page).last().click();
    await expect(page.locator("svg text").first()).toBeVisible();

    await page.emulateMedia({ colorScheme: "dark" });
    await expect(cardTitles(page).first()).toHaveCSS("color", /^rgba\(255, 255, 255/);
    await expect(boardTabs(page).last()).toHaveAttribute("aria-selected", "true");
    expect(await asked(control, "GET", "/v1/farm/board/list/*")).toHaveLength(1);
  });

  test("下拉刷新任务和农场，不重新加载看板", async ({ page, control }) => {
    await signIn(page, 1);
    await expect(button(page, "我负责的 8 待办")).toBeVisible();
    await control.answer({
      path: "/v1/farm/v2/first/page/app/today/item/total/F1",
      body: { code: 200, data: { backlog_count_as_principal: 3 } },
    });
    await control.answer({ path: "/v1/farm/farm/v2/base/info/F1", merge: { data: { farm_name: "青禾二场" } } });

    await pull(page);
    await expect(button(page, "我负责的 3 待办")).toBeVisible();
    await expect(button(page, "指派给我 0 待办")).toBeVisible();
    await expect(farmTitle(page)).toContainText("青禾二场");
    expect(await asked(control, "GET", "/v1/farm/board/list/*")).toHaveLength(1);
  });
});

test.describe("页头", () => {
  test("审核结果悄悄更新，一分钟最多问一次；红点每次回来都更新", async ({ page, control }) => {
    // Installed later, it would set `performance.now()` back, and the tabs would take no presses.
    await page.clock.install();
    await signIn(page, 1, { defaultFarm: { id: "F1", farm_name: "旧名字", owner: 1, audit_status: 1 } });
    await expect(farmTitle(page)).toHaveText("青禾示范农场审核通过");
    await expect(badge(page)).toBeVisible();

    await control.answer({ path: "/v1/user/log/type/unread", body: { code: 200, data: { 1: 0 } } });
    await visitAnotherTab(page);
    await expect(badge(page)).toBeHidden();
    expect(await asked(control, "GET", "/v1/farm/farm/v2/base/info/*")).toHaveLength(1);

    await page.clock.setSystemTime(Date.now() + 61_000);
    await visitAnotherTab(page);
    await expect.poll(() => asked(control, "GET", "/v1/farm/farm/v2/base/info/*")).toHaveLength(2);
  });

  test("共享被拒绝就弹回；成功了重启后还在，别的农场不受影响", async ({ page, control }) => {
    await signIn(page, 1);
    await control.answer({ path: "/v1/farm/farm/share/F1", body: refusal("暂时不能共享") });
    await shareSwitch(page).click();
    await expectToast(page, "暂时不能共享");
    await expect(shareSwitch(page)).not.toBeChecked();

    await shareSwitch(page).click();
    await expectToast(page, "共享成功");
    await control.answer({ path: "/v1/farm/farm/v2/base/info/F1", status: 500 });
    await page.reload();
    await expect(shareSwitch(page)).toBeChecked();
    await expect(page.getByText("已共享")).toBeVisible();

    await switchTo(page, "北坡农场");
    await expect(shareSwitch(page)).not.toBeChecked();
  });

  for (const { audit_status, share, words, answer, review } of [
    { audit_status: 0, share: 0, words: "您的农场尚未审核", answer: "确认", review: true },
    { audit_status: 1, share: 1, words: "您的农场正在审核", answer: "确认", review: false },
    { audit_status: 3, share: 1, words: "您的农场未通过审核", answer: "取消", review: false },
  ])
    test(`${words}：提示过后，开关回到真实状态`, async ({ page, control }) => {
      await control.answer({ path: "/v1/farm/farm/v2/base/info/F1", status: 500 });
      await signIn(page, 1, { defaultFarm: { id: "F1", farm_name: "青禾", owner: 1, audit_status, share } });
      await shareSwitch(page).click();
      await expect(page.getByText(words)).toBeVisible();
      await button(page, answer).click();
      if (review) {
        await expect(page.getByText("编辑审核资料")).toBeVisible();
        await button(page, "取消").click();
      }

      await expect(shareSwitch(page)).toBeChecked({ checked: share === 1 });
      expect(await asked(control, "PUT", "/v1/farm/farm/share/*")).toEqual([]);
    });

  test("别人收回了当前农场，就换成下一个，重启后也是", async ({ page }) => {
    await signIn(page, 2, { defaultFarm: { id: "F2", farm_name: "河湾新农场", owner: 2 } });
    await expect(farmTitle(page)).toContainText("溪口农场");
    expect((await storedState(page)).defaultFarm).toMatchObject({ farm_name: "溪口农场" });
  });

  test("授权农场没有共享开关", async ({ page }) => {
    await signIn(page, 2);
    await expect(farmTitle(page)).toContainText("溪口农场");
    await expect(shareSwitch(page)).toHaveCount(0);
  });

  test("没有农场时只有头像和创建农场的路", async ({ page, control }) => {
    await signIn(page, 3, { common: { initTabKey: "TabHome" } });
    await expect(page.getByText("无农场数据")).toBeVisible();
    await expect(button(page, "我的")).toBeVisible();
    await expect(button(page, /农场功能|看板/)).toHaveCount(0);
    await button(page, "创建农场").click();
    await expect(page.getByText("无农场数据")).toBeHidden();
    expect(await asked(control, "GET", "/v1/farm/board/**")).toEqual([]);
  });

  test("新手指引一次只有一层，看完不再出现", async ({ page }) => {
    await signInByForm(page, 1);
    for (const words of ["在首页", "在地图", "个人资料", "管理农场", "编辑看板"]) {
      await expect(page.getByRole("dialog", { name: "新手指引", includeHidden: true })).toHaveCount(1);
      await button(page, new RegExp(`${words}.*知道了`)).click();
      await expect(button(page, new RegExp(`${words}.*知道了`))).toHaveCount(0);
    }
    await visitAnotherTab(page);
    await switchTo(page, "北坡农场");
  });
});

test.describe("农场功能", () => {
  test("面板盖住一切，收起后不挡点击", async ({ page }) => {
    await signIn(page, 1);
    const tools = await tab(page, "工具").boundingBox();
    await button(page, "农场功能").click();
    await button(page, "农场预警").click();
    await button(page, "返回").click();
    await button(page, "农场地块").hover();

    await page.mouse.click((tools?.x ?? 0) + 20, (tools?.y ?? 0) + 20);
    await expect(button(page, "农场地块")).toHaveCount(0);
    await expect(tab(page, "首页")).toHaveAttribute("aria-selected", "true");
    await boardTabs(page).nth(2).click();
    await expect(boardTabs(page).nth(2)).toHaveAttribute("aria-selected", "true");
  });

  test("分享的是此刻的农场，读不懂的图片就不带缩略图", async ({ page, control }) => {
    const share = async (entry: string) => {
      await button(page, "农场功能").click();
      await button(page, entry).click();
      await button(page, "取消").click();
      await button(page, "农场功能").click();
    };
    await signIn(page, 1);
    await share("分享聊天");
    await switchTo(page, "北坡农场");
    await share("分享朋友圈");

    const shared = (await control.outbox()).filter(({ kind }) => kind === "wechat_share").map(({ body }) => body);
    const pageOf = (farm: string, id: string, scene: number) => ({
      title: `${farm}·澄垄认证 优选品质`,
      description: expect.stringMatching(/./),
      webpageUrl: expect.stringContaining(`/farmShare/#/shareFarm?shareId=${id}`),
      scene,
    });
    const thumbImageUrl = expect.stringMatching(/farm-F1\.jpg\?x-oss-process=image\/resize,m_fixed,h_100,w_100$/);
    expect(shared).toEqual([{ ...pageOf("青禾示范农场", "F1", 0), thumbImageUrl }, pageOf("北坡农场", "F4", 1)]);
  });
});

test.describe("选择农场", () => {
  async function deleteFarm(page: Page, name: string) {
    await button(page, `删除${name}`).press("Enter");
    await expect(page.getByText(`是否删除农场 ${name} ?`)).toBeVisible();
    await button(page, "确认").click();
  }

  test("条件叠加，排序只留最后一个；授权农场不能删", async ({ page, control }) => {
    await signIn(page, 1);
    await farmTitle(page).click();
    await turnWheel(button(page, "时间顺序"), 1);
    await turnWheel(button(page, "时间降序"), 1);
    await turnWheel(button(page, "我的农场"), 1);
    await button(page, "删除溪口农场").press("Enter");
    await expect(page.getByText("权限不足")).toBeVisible();

    await page.getByPlaceholder("输入农场名称搜索").fill(" 1号&2# ");
    await page.keyboard.press("Enter");
    await expect(page.getByText("未查找到相关农场")).toBeVisible();
    const lists = await asked(control, "GET", FARM_LIST);
    expect(lists.at(-1)?.query).toEqual({ owner: "2", farm_name_order: "asc", farm_name: "1号&2#" });
  });

  test("只在别人农场干活的人，也找得到这些农场", async ({ page }) => {
    await signIn(page, 2);
    await farmTitle(page).click();
    await button(page, "查看授权农场").click();
    await button(page, "青禾示范农场").click();
    await expect(farmTitle(page)).toContainText("青禾示范农场");
  });

  test("删掉的正是那一行；删了当前农场就换成下一个自己的", async ({ page, control }) => {
    await signIn(page, 1);
    await farmTitle(page).click();
    await control.answer({ method: "DELETE", path: "/v1/farm/farm/F2", body: refusal("还有任务没完成") });
    await deleteFarm(page, "河湾新农场");
    await expectToast(page, "还有任务没完成");

    await deleteFarm(page, "北坡农场");
    await expect(button(page, "北坡农场")).toHaveCount(0);
    await deleteFarm(page, "青禾示范农场");
    await expect(button(page, /^删除/)).toHaveCount(2);
    await button(page, "返回").click();
    await expect(farmTitle(page)).toContainText("河湾新农场");
  });

  test("删了最后一个农场，首页回到空状态", async ({ page, control }) => {
    await signIn(page, 1);
    await farmTitle(page).click();
    await expect(button(page, "北坡农场")).toBeVisible();
    await control.answer({ path: FARM_LIST, body: { code: 200, data: null }, times: null });
    await deleteFarm(page, "青禾示范农场");
    await button(page, "返回").click();
    await expect(page.getByText("无农场数据")).toBeVisible();
  });
});

test("农场没有名字，或名字不是文字：叫它未命名农场，首页照常", async ({ page, control }) => {
  await signIn(page, 1, { defaultFarm: { id: "F1", owner: 1, farm_name: { zh: "青禾" } } });
  const farms = [null, { zh: "河湾" }].map((farm_name, n) => ({ id: `F${n + 2}`, owner: 1, farm_name }));
  await control.answer({ path: FARM_LIST, body: { code: 200, data: farms } });
  await control.answer({ path: "/v1/farm/farm/v2/base/info/F3", merge: { data: farms[1] }, times: null });
  await farmTitle(page).click();
  await expect(button(page, "删除未命名农场")).toHaveCount(2);

  await button(page, /^未命名农场$/)
    .last()
    .click();
  await expect(button(page, /^未命名农场.*切换农场$/)).toBeVisible();
});
