import type { LogEntry, OutboxEntry } from "../../demo/control";
import type { AnswerRule } from "../../demo/control/answers";
import type { Breach, Push, StateChange } from "../../demo/control/routes";
import type { ResetOptions } from "../../demo/demo";
import type { Line } from "../../demo/socket";
import type { Frame } from "../../demo/socket/frames";

type Query = Record<string, string | number | undefined>;

function search(query: Query) {
  const given = Object.entries(query).filter(([, value]) => value !== undefined);
  return new URLSearchParams(given.map(([name, value]): [string, string] => [name, String(value)]));
}

/** The control side of a running demo service, as a test uses it. */
export function controlOf(origin: string) {
  async function call<Answer>(method: string, path: string, body?: unknown, token?: string): Promise<Answer> {
    const headers = { "content-type": "application/json", ...(token && { authorization: `Bearer ${token}` }) };
    const response = await fetch(origin + path, { method, headers, body: JSON.stringify(body) });
    if (!response.ok) throw new Error(`${method} ${path} answered ${response.status}: ${await response.text()}`);
    return (await response.json()) as Answer;
  }
  const items = async <Item>(method: string, path: string, body?: unknown) =>
    (await call<{ items: Item[] }>(method, path, body)).items;

  /** The logged requests, oldest first. In `path`, `*` is one segment and `**` any rest. */
  const requests = (filter: { method?: string; path?: string; after?: number } = {}) =>
    items<LogEntry>("GET", `/__demo/requests?${search(filter)}`);

  return {
    reset: (options: ResetOptions = {}) => call("POST", "/__demo/reset", options),
    setState: (change: StateChange) => call("PATCH", "/__demo/state", change),

    requests,
    /** The query of each logged request for a path. */
    queries: async (path: string, method?: string) => (await requests({ path, method })).map(({ query }) => query),
    /** How often a path was asked for. */
    count: async (path: string, method?: string) => (await requests({ path, method })).length,
    clearRequests: () => call("DELETE", "/__demo/requests"),

    /** Prepares the next answer for a path. */
    answer: (rule: AnswerRule) => call("POST", "/__demo/answers", rule),
    clearAnswers: () => call("DELETE", "/__demo/answers"),

    /** Ends the access tokens issued so far; with `refresh: 1` the refresh tokens too. */
    endTokens: (which: { user_id?: string; refresh?: 1 } = {}) => call("DELETE", `/__demo/tokens?${search(which)}`),

    sockets: () => items<Line>("GET", "/__demo/sockets"),
    closeSockets: (user_id?: string) => call("DELETE", `/__demo/sockets?${search({ user_id })}`),
    /** With `alert` the app gets a notice, without it a silent message. */
    push: (push: Push) => call<{ sent: number }>("POST", "/__demo/push", push),
    /** Sets off the newest warning rule of a device or a land. */
    warn: (of: Breach["of"]) => call<{ message: string; sent: number }>("POST", "/__demo/warnings", { of }),
    /** Handles a frame as if this user's phone had sent it, and gives what that phone would get back. */
    frame: (user_id: string, frame: Frame) => items<Frame>("POST", "/__demo/frames", { user_id, ...frame }),

    outbox: () => items<OutboxEntry>("GET", "/__demo/outbox"),

    /** Calls the API as user n; `path` begins with "/v1" or "/back2Api". */
    api: <Data = unknown>(n: number, method: string, path: string, body?: unknown) =>
      call<{ code: number; msg: string; data: Data }>(method, path, body, `demo-${n}`),
  };
}

export type ControlClient = ReturnType<typeof controlOf>;

/** The API requests that nobody serves or that crashed their handler. */
export async function unservedRequests(control: ControlClient) {
  return (await control.requests())
    .filter(
      ({ path, status, prepared }) =>
        /^\/(v1|back2Api)\//.test(path) && (status === 404 || status === 500) && !prepared,
    )
    .map(({ method, path, status }) => `${status} ${method} ${path}`);
}
