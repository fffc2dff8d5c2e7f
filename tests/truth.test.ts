// What a page shows after a write whose answer was lost, or which another phone has made impossible: the truth, within
// seconds and without a pull. Each row of the table is one write of the app:
// `on` is the screen that is opened, as in the table of screens; `presses` are labels that are pressed in turn, or
// functions for anything else, such as typing. With `loses` the service carries out that request, but its answer is lost
// and nothing reaches the phone for the next 3 s, of which the socket notices nothing. With `first` another phone of the
// same user does something before the last press. `afterwards` are presses after the failure, such as leaving a form.
// At the end `shows` is in sight, `hides` is not, and the field `empties` is empty.
import type { Page } from "@playwright/test";
import { type Row, row } from "./screens/row";
import { deviceRef } from "./screens/samples";
import { button, type ControlClient, expect, field, walk as test } from "./support";
import { openScreen, reachable, visible } from "./support/openScreen";

type Step = string | ((page: Page) => Promise<unknown>);

interface Write {
  wish: string;
  on: Row;
  presses: Step[];
  /** The method and the path of the request. */
  loses?: RegExp;
  first?: (control: ControlClient) => Promise<unknown>;
  afterwards?: Step[];
  /** A whole text or label. */
  shows?: string;
  hides?: string;
  /** A field whose text has left it. */
  empties?: string;
}

const SILENCE_MS = 3000;

const write = (label: string, text: string) => (page: Page) => field(page, label).fill(text);

const WRITES: Write[] = [
  {
    wish: "删除联动",
    on: row("TabDevice", { shows: "高温通风", presses: ["智能页"] }),
    presses: ["删除高温通风", "确认"],
    loses: /DELETE .*linkage\/config/,
    hides: "高温通风",
  },
  {
    wish: "删除控制组",
    on: row("TabDevice", { shows: "东棚灌溉", presses: ["智能页", "控制组"] }),
    presses: ["删除东棚灌溉", "是"],
    loses: /DELETE .*control\/group/,
    hides: "东棚灌溉",
  },
  {
    wish: "停止已在另一台手机上停止的烤房",
    on: row("BarnMonitor", {
      shows: "结束烘烤",
      params: { baseInfo: { room_id: "H2", room_name: "二号烤房", farm_id: "F1", status: 1 } },
    }),
    presses: ["结束烘烤", "确认"],
    first: (control) =>
      control.api(1, "PUT", "/v1/farm/drying/room/stop", {
        room_id: "H2",
        stop_drying_time: Date.now(),
        history_data: "",
      }),
    shows: "开始烘烤",
  },
  {
    wish: "写评论",
    on: row("CommentList", { shows: "小禾:", params: { type: "device", deviceID: "D010001", deviceType: 1 } }),
    presses: [write("输入内容", "苗长得真好"), "发送"],
    loses: /POST .*interaction\/message/,
    shows: "苗长得真好",
    empties: "输入内容",
  },
  {
    wish: "回复评论",
    on: row("CommentDetail", {
      shows: "全部回复",
      params: { type: "device", deviceID: "D010001", deviceType: 1, messageID: "N010001-1" },
    }),
    presses: [write("输入内容", "谢谢提醒"), "发送"],
    loses: /POST .*interaction\/message/,
    shows: "谢谢提醒",
    empties: "输入内容",
  },
  {
    wish: "写私信",
    on: row("ChatRoom", {
      shows: "十二度上下。",
      params: { session_id: "S8", target_user_id: "8", target_name: "云朵" },
    }),
    presses: [write("输入内容", "明天来看苗"), "发送"],
    loses: /POST .*letter/,
    shows: "明天来看苗",
    empties: "输入内容",
  },
  {
    wish: "给任务留言",
    on: row("TaskDetail", { shows: "东头三垄已经施完了。", params: { taskInfo: { id: "T1", farm_plan_id: "J1" } } }),
    presses: [write("可发送消息，不可删除记录", "水已经浇完"), "发送"],
    loses: /POST .*item\/message/,
    shows: "水已经浇完",
    empties: "可发送消息，不可删除记录",
  },
  {
    wish: "改密码",
    on: row("AlterPassword", { shows: "保存修改" }),
    presses: [
      write("原密码", "abc123"),
      write("新密码(6至12位数字或字母组成)", "tian12"),
      write("确认新密码", "tian12"),
      "保存修改",
    ],
    loses: /PUT .*update\/password/,
    afterwards: ["保存修改"],
    shows: "新密码可能已经生效，如果提示原密码错误，请返回并改用新密码",
  },
  {
    wish: "停用设备预警",
    on: row("DeviceForewarningList", { shows: "棚内高温", params: deviceRef("D010001") }),
    presses: ["启用棚内高温"],
    loses: /PUT .*disable\/W1/,
    shows: "启用棚内高温",
  },
];

/** Lets the service carry out the matching request, and then nothing get through for a while. */
async function loseAnswer(page: Page, write: RegExp) {
  let silent = false;
  await page.route(/\/(v1|back2Api)\//, async (route) => {
    const request = route.request();
    if (silent) return route.abort();
    if (!write.test(`${request.method()} ${new URL(request.url()).pathname}`)) return route.fallback();
    silent = true;
    setTimeout(() => {
      silent = false;
    }, SILENCE_MS);
    await route.fetch();
    await route.abort();
  });
}

function press(page: Page, step: Step) {
  if (typeof step === "function") return step(page);
  // The button behind a row comes forth for a finger's swipe, or for the keyboard.
  return /^(删除|移除)./.test(step) ? button(page, step).press("Enter") : reachable(page, step).click();
}

for (const { wish, on, presses, loses, first, afterwards = [], shows, hides, empties } of WRITES)
  test(`${on.route}：${wish}`, async ({ page, control }) => {
    await openScreen(page, on);
    // Whoever is asked whether to send again may as well say no.
    const question = page.getByRole("alertdialog", { name: "发送失败" });
    await page.addLocatorHandler(question, () => question.getByRole("button", { name: "取消" }).click());

    for (const [at, step] of presses.entries()) {
      if (at === presses.length - 1) {
        if (loses) await loseAnswer(page, loses);
        await first?.(control);
      }
      await press(page, step);
    }
    for (const step of afterwards) await press(page, step);
    if (hides) await expect(visible(page, hides)).toHaveCount(0, { timeout: 15_000 });
    if (shows) await expect(visible(page, shows)).toBeVisible({ timeout: 15_000 });
    if (empties) await expect(field(page, empties)).toHaveValue("");
    await page.removeLocatorHandler(question);
  });
