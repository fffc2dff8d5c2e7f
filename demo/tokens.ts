import type { Control } from "./control";
import type { World } from "./world";
import { accountOf, type User } from "./world/users";

type Kind = "access" | "refresh";
interface Token {
  kind: Kind;
  user_id: string;
  issued: number;
}

const bearerOf = (authorization = "") => /^bearer (.+)$/i.exec(authorization)?.[1] ?? "";

function parse(text: string): Token | undefined {
  const [, kind, user_id, issued] = /^(access|refresh)\.(\w+)\.(\d+)$/.exec(text) ?? [];
  return user_id ? { kind: kind as Kind, user_id, issued: Number(issued) } : undefined;
}

/** Tokens name their user and their time of issue, so a reset signs nobody out. `demo-<n>` is always valid. */
export class Tokens {
  private endings: ((token: Token) => boolean)[] = [];
  private readonly bindings = new Map<string, string>();
  private lastStamp = 0;

  constructor(private readonly demo: { world: World; control: Control }) {}

  reset() {
    this.endings = [];
    this.bindings.clear();
  }

  issue(user: User) {
    const tail = `${user.user_id}.${this.stamp()}`;
    return {
      access_token: `access.${tail}`,
      refresh_token: `refresh.${tail}`,
      token_type: "bearer",
      expires_in: this.demo.control.state.token_lifetime_s,
      user_info: accountOf(user),
    };
  }

  /** The user whom an Authorization header names. */
  userOf(authorization: string | undefined) {
    const text = bearerOf(authorization);
    return text.startsWith("demo-") ? this.demo.world.users.get(text.slice(5)) : this.holderOf("access", text);
  }

  holderOf(kind: Kind, text: string) {
    const token = parse(text);
    if (token?.kind !== kind || this.endings.some((ends) => ends(token))) return undefined;
    return this.demo.world.users.get(this.bindings.get(token.user_id) ?? token.user_id);
  }

  /** From now on the tokens of a WeChat or Apple newcomer stand for the account they bound. */
  bind(newcomerId: string, accountId: string) {
    this.bindings.set(newcomerId, accountId);
  }

  /** Ends the access tokens issued so far, of one user or of everybody. */
  endAll(userId: string | null, refreshToo: boolean) {
    const until = this.stamp();
    this.endings.push(
      (token) =>
        token.issued < until && token.user_id === (userId ?? token.user_id) && (refreshToo || token.kind === "access"),
    );
  }

  /** Ends the access token of a request and the refresh token that came with it. */
  endSession(authorization: string | undefined) {
    const issued = parse(bearerOf(authorization))?.issued;
    this.endings.push((token) => token.issued === issued);
  }

  // Strictly rising, so that a token issued in the millisecond of an ending is told from those before it.
  private stamp() {
    this.lastStamp = Math.max(Date.now(), this.lastStamp + 1);
    return this.lastStamp;
  }
}
