import { once } from "node:events";
import { get, type IncomingMessage } from "node:http";
import { expect, test } from "vitest";
import { WebSocket } from "ws";
import { decode, encode } from "../../src/platform/socket/protobuf";
import { Frame, schema } from "../../src/platform/socket/schema";
import { control, demo } from "../../tests/support/service";

const FARMS = "/v1/farm/farm/v2/list";

const statusWith = async (token: string) =>
  (await fetch(demo.origin + FARMS, { headers: { authorization: `Bearer ${token}` } })).status;

async function grant(fields: Record<string, string>) {
  const body = new FormData();
  for (const [name, value] of Object.entries(fields)) body.append(name, value);
  const headers = { authorization: `Basic ${btoa("demo-app:demo-secret")}` };
  const response = await fetch(`${demo.origin}/v1/auth/oauth/token`, { method: "POST", headers, body });
  return (await response.json()) as { code: number; data: { access_token: string; refresh_token: string } };
}

const signIn = async () => (await grant({ grant_type: "app", phone: "13800000001", password: "abc123" })).data;
const refresh = (refresh_token: string) => grant({ grant_type: "refresh_token", refresh_token });

test("prepared answers queue up, are narrowed by the query, and then the real answer is back", async () => {
  await control.answer({ path: "/v1/farm/**", query: { owner: "2" }, body: { code: 403 } });
  await control.answer({ path: "/v1/*/farm/v2/list/", body: { code: 500 } });
  await control.answer({ path: FARMS, merge: { code: 201, msg: null } });
  const next = (query = "") => control.api(1, "GET", FARMS + query);

  expect(await next()).toEqual({ code: 500 });
  expect(await next()).toEqual({ code: 201, data: expect.any(Array) });
  expect(await next()).toMatchObject({ code: 200 });
  expect(await next("?owner=2")).toEqual({ code: 403 });
});

test("a replaced request changes nothing, a delayed one has already happened", async () => {
  const { access_token } = await signIn();
  const signOut = () =>
    fetch(`${demo.origin}/v1/user/exit`, { method: "PUT", headers: { authorization: `Bearer ${access_token}` } });

  await control.answer({ path: "/v1/user/exit", status: 500 });
  expect((await signOut()).status).toBe(500);
  expect(await statusWith(access_token)).toBe(200);

  await control.answer({ path: "/v1/user/exit", delay_ms: 600_000 });
  signOut().catch(() => "cut off when the service stops");
  await expect.poll(() => statusWith(access_token)).toBe(401);
  const log = await control.requests({ method: "PUT" });
  expect(log.map(({ user_id, status }) => [user_id, status])).toEqual([
    ["1", 500],
    ["1", null],
  ]);
});

test("ended tokens are refused, new ones work at once, and a reset signs nobody out", async () => {
  const first = await signIn();
  await control.endTokens({ user_id: "2" });
  expect(await statusWith(first.access_token)).toBe(200);

  await control.endTokens();
  const second = (await refresh(first.refresh_token)).data;
  expect(await Promise.all([first.access_token, second.access_token, "demo-1"].map(statusWith))).toEqual([
    401, 200, 200,
  ]);

  await control.endTokens({ refresh: 1 });
  expect((await refresh(second.refresh_token)).code).toBe(401);

  await control.reset();
  expect(await statusWith(first.access_token)).toBe(200);
});

test("one wrong field refuses the whole change", async () => {
  const change = (body: object) =>
    fetch(`${demo.origin}/__demo/state`, { method: "PATCH", body: JSON.stringify(body) });
  const refused = await change({ reaction_ms: 5, token_life: 61 });

  expect([refused.status, await refused.json()]).toEqual([400, { error: "unknown field: token_life" }]);
  expect(await (await change({})).json()).toMatchObject({ reaction_ms: 1000 });
});

test.each([
  [{ origin: "http://localhost:8081" }, 200],
  [{ origin: "https://example.com" }, 403],
  [{ origin: "null" }, 403],
  [{ host: "127.0.0.1.example.com" }, 403],
])("a control request with %j answers %i", async (headers, status) => {
  const [response] = (await once(get(`${demo.origin}/__demo/state`, { headers }), "response")) as [IncomingMessage];
  expect(response.resume().statusCode).toBe(status);
});

test("a push reaches a socket only after its login, and a reset closes it", async () => {
  const socket = new WebSocket(`${demo.origin.replace("http", "ws")}/socket`);
  const nextPayload = async () => decode(Frame, (await once(socket, "message"))[0]).payload as Uint8Array;
  const push = () => control.push({ user_id: "1", alert: "温度过高", payload: { code: 42 } });
  async function logIn(token: string) {
    socket.send(encode(Frame, { messageType: "S10003", payload: encode(schema.S10003.C2S, { userId: "1", token }) }));
    await nextPayload();
  }
  await once(socket, "open");

  await logIn("socket-2");
  expect(await push()).toEqual({ sent: 0 });
  await logIn("socket-1");
  const [payload] = await Promise.all([nextPayload(), push()]);
  expect(decode(schema.S20004.S2C, payload)).toMatchObject({ alert: "温度过高", alertParameter: '{"code":42}' });

  const [[code]] = await Promise.all([once(socket, "close"), control.reset()]);
  expect(code).toBe(1012);
});
