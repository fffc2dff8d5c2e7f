import { documentOf } from "../outside/pages/document";
import { newPatch, newVersion } from "../outside/updates";
import { PASSWORD, phoneOf, SMS_CODE } from "../world/users";

const ACCOUNTS: [n: number, shows: string][] = [
  [1, "小禾：主账号，四个农场、220 台设备"],
  [2, "阿麦：没有自己的农场，被授权两个"],
  [3, "青团：什么都还没有"],
  [4, "石榴：硬件测试员"],
  [8, "云朵：公开农场和设备的主人"],
];

/** What the QR pictures are, in the order shown. */
const CAPTIONS: Record<string, string> = {
  camera: "田间监测仪",
  node: "电池节点（在网关页扫）",
  "gateway-2": "Wi-Fi 网关",
  "gateway-1": "网关",
  z: "多功能相机",
  video: "视频监控",
  user: "小农户的名片",
  console: "电脑登录码",
  "console-old": "过期的登录码",
  text: "一段普通文字",
  lines: "带一行文字的标签",
  path: "编号有问题的标签",
};

const pushesAt = (origin: string, now: number) => [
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
  const codes = Object.entries(CAPTIONS).map(
    ([name, caption]) =>
      `<a class="code" href="/oss/demo/qr/${name}.png" download><img src="/oss/demo/qr/${name}.png" width="160" alt=""><br>${caption}</a>`,
  );
  return documentOf(
    "澄垄农场演示服务",
    `<style>.code { display: inline-block; margin: 8px; text-align: center; color: inherit } button { padding: 8px 14px; font: inherit }</style>
    <h1>澄垄农场演示服务</h1>
    <p><a href="/" target="_blank">打开应用</a>。第二个账号请在浏览器的无痕窗口里登录。</p>
    <h2>账号</h2>
    <p>密码 <code>${PASSWORD}</code>，短信验证码 <code>${SMS_CODE}</code></p>
    <ul>${accounts.join("")}</ul>
    <h2>触发预警</h2>
    <p>让最新建的那条预警规则触发一次：日志里多一条，它的人收到通知。</p>
    <p><button onclick="warn('device')">设备预警</button> <button onclick="warn('land')">地块预警</button></p>
    <p role="status" id="warned"></p>
    <h2>给小禾发推送</h2>
    <p>${buttons.join(" ")}</p>
    <p role="status" id="outcome"></p>
    <h2>发布更新</h2>
    <p><button onclick="publish('version')">新版本</button> <button onclick="publish('patch')">脚本补丁</button></p>
    <p role="status" id="published"></p>
    <h2>二维码</h2>
    <p>没有摄像头时，点一张把它存下来，再在扫码页点“从相册选择”。</p>
    ${codes.join("")}
    <script>
      async function warn(of) {
        const answer = await fetch("/__demo/warnings", { method: "POST", body: JSON.stringify({ of }) });
        const { message = "没有启用的预警规则" } = await answer.json();
        document.getElementById("warned").textContent = message;
      }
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
