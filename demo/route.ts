import type { IncomingHttpHeaders } from "node:http";
import type { Demo } from "./demo";
import { json } from "./reply";
import type { World } from "./world";
import type { User } from "./world/users";

type RouteText = `${"GET" | "POST" | "PUT" | "PATCH" | "DELETE"} /${string}`;
type Names<Text> = Text extends `${string}/:${infer Name}/${infer Rest}`
  ? Name | Names<`/${Rest}`>
  : Text extends `${string}/${":" | "*"}${infer Name}`
    ? Name
    : never;

/** What every handler gets. */
export interface OpenCall<Name extends string = never> {
  demo: Demo;
  world: World;
  /** Whom the bearer token names, if anybody. */
  visitor: User | undefined;
  params: Record<Name, string>;
  query: URLSearchParams;
  /** Parsed JSON, text or form fields; null without a body. */
  body: unknown;
  bytes: Buffer;
  headers: IncomingHttpHeaders;
  /** The service's clock in whole seconds. */
  now: number;
}

/** What the handler of a signed-in request gets. */
export interface Call<Name extends string = never> extends OpenCall<Name> {
  user: User;
}

export interface Route {
  text: RouteText;
  handle: (call: OpenCall<string>) => unknown;
}

/** An endpoint that needs no token. In the text, `:name` takes one segment and a last `*name` all the rest. */
export function openRoute<Text extends RouteText>(text: Text, handle: (call: OpenCall<Names<Text>>) => unknown): Route {
  return { text, handle };
}

/** An endpoint for signed-in users; what the handler returns becomes `data`. */
export function route<Text extends RouteText>(text: Text, handle: (call: Call<Names<Text>>) => unknown): Route {
  return openRoute(text, (call) =>
    call.visitor ? handle({ ...call, user: call.visitor }) : json({ code: 401, msg: "登录已失效" }, 401),
  );
}
