import type { World } from "../../world";
import { remotePage } from "./remotePage";

/** What the report tells of one user. */
export function annualFigures(world: World, userId: string) {
  const user = world.user(userId);
  const farms = world.farmsOf(user);
  return {
    name: user.nick_name,
    farms: farms.length,
    lands: farms.flatMap((farm) => world.landsOf(farm.id)).length,
    devices: world.devicesWhere((device) => world.relation(user, device) !== 0).length,
  };
}

const figure = (id: string, lead: string, unit: string) =>
  `<p class="figure">${lead}<br><b id="${id}">—</b> ${unit}</p>`;

/** The page learns from the app's message whose year it is to tell. */
export const annualReportPage = () =>
  remotePage(
    "我的农场这一年",
    `<style>
      body { background: #effaff }
      .figure { padding: 16px; border-radius: 12px; background: #fff }
      .figure b { font-size: 36px; line-height: 1.2; color: #1f7a3d }
    </style>
    <p><span id="name">朋友</span>，春种秋收，又是一年。</p>
    ${figure("farms", "这一年，你照看着", "个农场")}
    ${figure("lands", "你的脚步走过", "个地块")}
    ${figure("devices", "日夜替你守在田里的，有", "台设备")}
    <p>感谢一路相伴。愿来年风调雨顺，五谷丰登。</p>
    <script>
      async function tell({ data: message }) {
        if (!String(message).includes('"auth"')) return;
        const answer = await fetch("/year/figures/" + encodeURIComponent(JSON.parse(message).user_id));
        for (const [id, value] of Object.entries(answer.ok ? await answer.json() : {})) document.getElementById(id).textContent = value ?? "朋友";
      }
      for (const target of [window, document]) target.addEventListener("message", tell);
    </script>`,
  );
