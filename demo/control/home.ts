import { documentOf } from "../outside/pages/document";
import { newPatch, newVersion } from "../outside/updates";
import { QR_TEXTS } from "../storage/drawing/qr";
import { PASSWORD, phoneOf, SMS_CODE } from "../world/users";

const ACCOUNTS: [n: number, shows: string][] = [
  [1, "小禾：主账号，四个农场、220 台设备"],
  [2, "阿麦：没有自己的农场，被授权两个"],
  [3, "青团：什么都还没有"],
  [4, "石榴：硬件测试员"],
  [8, "云朵：公开农场和设备的主人"],
];

const pushesAt = (origin: string, now: number) => [
  { name: "设备预警", alert: "温度过高", payload: { code: 42, device_id: "D010001", device_type: 1 } },
  {
    name: "新任务",
    alert: "您有一个新任务",
    payload: { code: 50, item_id: "T1", farm_plan_id: "J1", farm_id: "F1", target_user_id: "1" },
  },
  { name: "新政策", alert: "有一条新的惠农政策", payload: { code: 54, id: "Q1", href: `${origin}/policy/Q1.html` } },
  {
    name: "直播开始",
    alert: "全景监测仪开始直播了",
    payload: {
      code: 15,
      rtmp_pull_url: `${origin}/live/D020001_one?sign=demo`,
      live_time_duration: 30,
      start_time: now,
    },
  },
  { name: "直播结束（静默）", payload: { code: 17, device_id: "D020001" } },
  { name: "直播录像", alert: "直播录像已生成", payload: { code: 16, device_id: "D020001" } },
  { name: "阀门已打开（静默）", payload: { code: 1, node_id: "D060051", gateway_id: "D040006", status: 1 } },
];

/** The control side's page for people. */
export function homePage(origin: string, now: number) {
  const pushes = pushesAt(origin, now);
  const accounts = ACCOUNTS.map(([n, shows]) => `<li><code>${phoneOf(n)}</code> ${shows}</li>`);
  const buttons = pushes.map(({ name }, index) => `<button onclick="push(${index})">${name}</button>`);
  const codes = [...QR_TEXTS.keys()].map(
    (name) =>
      `<figure><img src="/oss/demo/qr/${name}.png" width="160" alt=""><figcaption>${name}</figcaption></figure>`,
  );
  return documentOf(
    "澄垄农场演示服务",
    `<style>figure { display: inline-block; margin: 8px; text-align: center } button { padding: 8px 14px; font: inherit }</style>
    <h1>澄垄农场演示服务</h1>
    <p><a href="/">打开应用</a></p>
    <h2>账号</h2>
    <p>密码 <code>${PASSWORD}</code>，短信验证码 <code>${SMS_CODE}</code></p>
    <ul>${accounts.join("")}</ul>
    <h2>给小禾发推送</h2>
    <p>${buttons.join(" ")}</p>
    <p role="status" id="outcome"></p>
    <h2>发布更新</h2>
    <p><button onclick="publish('version')">新版本</button> <button onclick="publish('patch')">脚本补丁</button></p>
    <p role="status" id="published"></p>
    <h2>二维码</h2>
    ${codes.join("")}
    <script>
      async function push(index) {
        const { alert, payload } = ${JSON.stringify(pushes)}[index];
        const answer = await fetch("/__demo/push", { method: "POST", body: JSON.stringify({ user_id: "1", alert, payload }) });
        const { sent } = await answer.json();
        document.getElementById("outcome").textContent = sent ? "已发送" : "小禾还没有登录应用";
      }
      async function publish(kind) {
        for (const rule of ${JSON.stringify({ version: [newVersion()], patch: newPatch(origin, 1) })}[kind]) {
          await fetch("/__demo/answers", { method: "POST", body: JSON.stringify(rule) });
        }
        document.getElementById("published").textContent = "已发布：回到应用时会提示一次";
      }
    </script>`,
  );
}
