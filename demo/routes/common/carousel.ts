import { type Call, route } from "../../route";

const [LETTER, POLICY] = [10, 14];
const CATEGORY_TITLES = new Map([
  [0, "公共通知"],
  [7, "地块预警"],
]);

const entry = (message_type: number, title: string, id: string, message: string, time: number, extra = "") => ({
  id,
  title,
  message,
  message_type,
  extra,
  create_at: time,
  collect_time: time,
});

const newestMessages = ({ world, user }: Call) =>
  [...CATEGORY_TITLES].flatMap(([type, title]) => {
    const newest = world.messages.find(({ user_id, log_type }) => user_id === user.user_id && log_type === type);
    return newest ? [entry(type, title, newest.id, newest.message, newest.collect_time)] : [];
  });

function newestLetter({ world, user }: Call) {
  const letters = world.letters.filter(({ to, parameter }) => to === user.user_id && !parameter);
  return letters.slice(-1).map(({ id, content, create_at }) => entry(LETTER, "私信", id, content, create_at));
}

function newestPolicy({ demo, world, user }: Call) {
  const provinces = world.policySubscriptions.get(user.user_id) ?? [];
  const policies = [...world.policies.values()].filter(({ province_code }) => provinces.includes(province_code));
  return policies.slice(0, 1).map(({ id, title, published_at }) => {
    const extra = JSON.stringify({ id, title, href: `${demo.origin}/policy/${id}.html` });
    return entry(POLICY, "政策", `notice-${id}`, "您订阅的地区有新政策", published_at, extra);
  });
}

export const carouselRoutes = [
  route("GET /common/msg/carousel/list", (call) => [
    ...newestMessages(call),
    ...newestLetter(call),
    ...newestPolicy(call),
  ]),
];
