import type { World } from "../../world";
import { remotePage } from "./remotePage";

const SECTIONS = {
  "一、总体要求": "坚持农民自愿、公开透明，把支持落到田间地头，提高农业综合生产能力，促进农民持续增收。",
  "二、支持对象": "本省范围内从事种植生产的农户、家庭农场、农民合作社和农业企业。同一项目不重复享受支持。",
  "三、申报程序": "申报人向所在村委会提交申请表和土地承包或流转证明，经乡镇核实、村内公示七天后，报县级部门审定。",
  "四、工作要求": "各地要加强宣传和技术指导，及时兑付资金，公布监督电话，严肃查处虚报冒领行为。",
};

const dayText = new Intl.DateTimeFormat("zh-CN", { dateStyle: "long" });

/** The text of a made-up policy, under the title that the list gave it. */
export function policyPage(world: World, id: string) {
  const policy = world.policies.get(id);
  if (!policy) return remotePage("政策原文", "<p>这份文件不存在，或已被撤回。</p>");
  const sections = Object.entries(SECTIONS).map(([heading, text]) => `<h2>${heading}</h2><p>${text}</p>`);
  return remotePage(
    policy.title,
    `<p class="aside">${policy.come_from} · ${dayText.format(policy.published_at * 1000)} · 演示文本，并非真实政策</p>
    <p>各市、县（区）农业农村部门：</p>
    <p>为做好本年度有关工作，结合本地实际，现将有关事项通知如下。</p>
    ${sections.join("")}`,
  );
}
