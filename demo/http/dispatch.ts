import type { IncomingMessage, ServerResponse } from "node:http";
import { buffer } from "node:stream/consumers";
import { answerByRule } from "../control/answers";
import { controlRoutes } from "../control/routes";
import type { Demo } from "../demo";
import * as outsideModules from "../outside";
import { json, Raw, Refusal } from "../reply";
import type { OpenCall } from "../route";
import { Router } from "../router";
import * as apiModules from "../routes";
import { appFile } from "./appFiles";
import { parseBody, parseJsonOrText } from "./body";
import { allowLocalPages, isFromThisMachine } from "./origins";
import { send } from "./send";

interface Incoming extends Omit<OpenCall, "params"> {
  method: string;
  path: string;
}

const api = new Router(Object.values(apiModules).flat());
const outside = new Router(Object.values(outsideModules).flat());
const control = new Router(controlRoutes);

async function read(demo: Demo, request: IncomingMessage): Promise<Incoming> {
  const { url = "/", method = "GET", headers } = request;
  const [path = "/", ...search] = url.split("?");
  const bytes = await buffer(request);
  return {
    demo,
    world: demo.world,
    visitor: demo.tokens.userOf(headers.authorization),
    method: method === "HEAD" ? "GET" : method,
    path,
    query: new URLSearchParams(search.join("?")),
    body: parseBody(bytes, headers["content-type"]),
    bytes,
    headers,
    now: Math.floor(demo.now() / 1000),
  };
}

/** Runs a handler; `success` and `refusal` put its outcome into the form that its callers know. */
async function run(
  router: Router,
  incoming: Incoming,
  success: (data: unknown) => Raw = json,
  refusal = ({ code, message }: Refusal) => json({ error: message }, code),
): Promise<Raw> {
  const found = router.find(incoming.method, incoming.path);
  if (!found) return json({ code: 404, error: `演示服务没有此接口 ${incoming.method} ${incoming.path}` }, 404);
  try {
    const data = await found.route.handle({ ...incoming, params: found.params });
    return data instanceof Raw ? data : success(data ?? null);
  } catch (error) {
    if (error instanceof Refusal) return refusal(error);
    console.error(error);
    return json({ code: 500, error: String(error) }, 500);
  }
}

const runApi = (incoming: Incoming) =>
  run(
    api,
    { ...incoming, path: incoming.path.replace(/^\/v1/, "") },
    (data) => json({ code: 200, msg: "ok", data }),
    ({ code, message }) => json({ code, msg: message, data: null }),
  );

/** Enters a request into the log and lets a prepared answer replace, change or delay the real one. */
async function watched({ demo, method, path, query, headers, body, visitor }: Incoming, answer: () => Promise<Raw>) {
  const user_id = visitor?.user_id ?? null;
  const entry = demo.control.record({ method, path, query: Object.fromEntries(query), headers, body, user_id });
  const rule = demo.control.takeRule(method, path, query);
  if (rule?.status !== undefined) entry.prepared = true;
  const reply = await answerByRule(rule, answer);
  entry.status = reply.status;
  return reply;
}

async function answer(demo: Demo, request: IncomingMessage): Promise<Raw> {
  if (request.method === "OPTIONS") return new Raw("text/plain", "", 204);
  const incoming = await read(demo, request);
  const { method, path, bytes } = incoming;

  if (/^\/__demo(\/|$)/.test(path)) {
    if (!isFromThisMachine(request)) return json({ error: "only from this machine" }, 403);
    return run(control, { ...incoming, body: bytes.length ? parseJsonOrText(bytes) : {} });
  }
  if (/^\/(v1|back2Api)\//.test(path)) return watched(incoming, () => runApi(incoming));
  if (outside.find(method, path)) return watched(incoming, () => run(outside, incoming));
  return appFile(demo.options.app, path, request.headers["accept-encoding"]);
}

/** Answers one HTTP request: the control side, the API, the other imitated services, or the app's own files. */
export async function dispatch(demo: Demo, request: IncomingMessage, response: ServerResponse) {
  allowLocalPages(request, response);
  // What is left to fail here is the request itself: a broken percent-encoding, or a body that broke off.
  send(response, await answer(demo, request).catch((error) => json({ error: String(error) }, 400)));
}
