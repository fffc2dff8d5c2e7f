import type { Demo, ResetOptions } from "../demo";
import { isObject, passes } from "../input";
import { matchesPattern } from "../paths";
import { json } from "../reply";
import { openRoute } from "../route";
import type { Frame } from "../socket/frames";
import { actAs } from "../socket/serve";
import type { State } from ".";
import { type AnswerRule, answerByRule } from "./answers";
import { anything, checked, isText, isWhole, oneOf, orNull } from "./checks";
import { homePage } from "./home";
import { setOffNewestRule } from "./warnings";

export type StateChange = Partial<State & { now: number }>;
export type Breach = { of: keyof typeof setOffNewestRule };
export type Push = { user_id: string; payload: unknown; alert?: string };

const STATE_FIELDS = {
  now: isWhole(0),
  token_lifetime_s: isWhole(0),
  reaction_ms: orNull(isWhole(0)),
  sockets: oneOf("open", "refuse_login", "refuse"),
};
const RESET_FIELDS = { seed: Number.isInteger, size: oneOf("normal", "large"), now: isWhole(0) };
const RULE_FIELDS = {
  path: isText,
  method: oneOf("GET", "POST", "PUT", "PATCH", "DELETE"),
  query: isObject,
  status: isWhole(200, 599),
  body: anything,
  merge: anything,
  delay_ms: isWhole(0),
  times: orNull(isWhole(1)),
};
const PUSH_FIELDS = { user_id: isText, payload: anything, alert: isText };
const FRAME_FIELDS = { user_id: isText, type: isText, message: isObject };

function stateOf(demo: Demo) {
  const { seed, size } = demo.world.options;
  return { now: demo.now(), seed, size, ...demo.control.state };
}

function empty(list: unknown[]) {
  list.length = 0;
  return {};
}

export const controlRoutes = [
  openRoute("GET /__demo", ({ demo, now }) => homePage(demo.origin, now)),

  openRoute("GET /__demo/state", ({ demo }) => stateOf(demo)),
  openRoute("PATCH /__demo/state", ({ demo, body }) => {
    const { now, ...state } = checked<StateChange>(body, STATE_FIELDS);
    if (now !== undefined) demo.control.setClock(now);
    Object.assign(demo.control.state, state);
    return stateOf(demo);
  }),
  openRoute("POST /__demo/reset", ({ demo, body }) => {
    demo.reset(checked<ResetOptions>(body, RESET_FIELDS));
    return stateOf(demo);
  }),

  openRoute("GET /__demo/requests", ({ demo, query }) => ({
    items: demo.control.log.filter(
      ({ n, method, path }) =>
        n > Number(query.get("after")) &&
        passes(query, "method", method) &&
        matchesPattern(query.get("path") ?? "/**", path),
    ),
  })),
  openRoute("DELETE /__demo/requests", ({ demo }) => empty(demo.control.log)),

  openRoute("POST /__demo/answers", ({ demo, body }) =>
    demo.control.addRule(checked<AnswerRule>(body, RULE_FIELDS, "path")),
  ),
  openRoute("GET /__demo/answers", ({ demo }) => ({ items: demo.control.rules })),
  openRoute("DELETE /__demo/answers", ({ demo }) => empty(demo.control.rules)),

  openRoute("DELETE /__demo/tokens", ({ demo, query }) => {
    demo.tokens.endAll(query.get("user_id"), query.get("refresh") === "1");
    return {};
  }),

  openRoute("GET /__demo/sockets", ({ demo }) => ({ items: demo.sockets.lines })),
  openRoute("DELETE /__demo/sockets", ({ demo, query }) => ({ closed: demo.sockets.close(query.get("user_id")) })),
  openRoute("POST /__demo/push", ({ demo, body }) => {
    const { user_id, payload, alert } = checked<Push>(body, PUSH_FIELDS, "user_id", "payload");
    return { sent: demo.sockets.push(user_id, payload, alert) };
  }),
  openRoute("POST /__demo/warnings", ({ demo, body }) =>
    setOffNewestRule[checked<Breach>(body, { of: oneOf("device", "land") }, "of").of](demo),
  ),
  openRoute("POST /__demo/frames", ({ demo, body }) => {
    const { user_id, ...frame } = checked<Frame & { user_id: string }>(body, FRAME_FIELDS, "user_id", "type");
    return { items: actAs(demo, user_id, frame) };
  }),

  openRoute("POST /__demo/outbox/:kind", ({ demo, params, query, body }) => {
    demo.control.post(params.kind, body);
    return answerByRule(demo.control.takeRule("POST", `/__demo/outbox/${params.kind}`, query), () =>
      json({ code: 200 }),
    );
  }),
  openRoute("GET /__demo/outbox", ({ demo }) => ({ items: demo.control.outbox })),
  openRoute("DELETE /__demo/outbox", ({ demo }) => empty(demo.control.outbox)),
];
