import { refuse } from "../reply";
import { inTurn, range, tableOf } from "./lists";
import type { Setting } from "./setting";

export interface User {
  user_id: string;
  phone: string | null;
  password: string | null;
  nick_name: string | null;
  head_picture: string | null;
  sex: number | null;
  authorities: { authority: string }[];
  is_first_login: number;
  is_subscribe_robot: number;
  receipt_notification_flag: number;
  accept_notification?: number;
  /** What the socket logs in with. */
  token: string;
  create_at?: number;
}

/** The world, as far as its users. */
export interface WithUsers extends Setting {
  users: Map<string, User>;
  user(id: string): User;
}

export const MAIN_USER = "1";
/** Signs in with WeChat or Apple for the first time. */
export const NEWCOMER = "6";
/** Owns most of what is public, and answers letters. */
export const NEIGHBOUR = "8";
export const ROBOT = "900";

export const PASSWORD = "abc123";
export const SMS_CODE = "123456";
export const phoneOf = (n: number) => `138${String(n).padStart(8, "0")}`;

const FAMILY_NAMES = [..."王李张刘陈杨赵黄周吴徐"];
const GIVEN_NAMES = ["春生", "秀兰", "建国", "雨晴", "志远", "桂香", "立秋"];
const ADMIN = { authority: "ROLE_ADMIN_DEMO" };

const SPECIAL: Record<number, Partial<User>> = {
  1: { nick_name: "小禾" },
  2: { nick_name: "阿麦" },
  3: { nick_name: "青团", sex: 0 },
  4: { nick_name: "石榴", authorities: [{ authority: "ROLE_HARDWARE_" }, ADMIN] },
  5: { nick_name: null, sex: null },
  6: { nick_name: "微友", phone: null, password: null, is_first_login: 1 },
  7: { nick_name: "木瓜", authorities: [ADMIN] },
  8: { nick_name: "云朵" },
  9: { nick_name: "访客" },
  11: { create_at: undefined },
  42: { nick_name: "小农户" },
  900: { nick_name: "共享小助手", phone: null, password: null },
};

/** An account as it is right after registration. */
export function newUser(id: string, fields: Partial<User>): User {
  return {
    user_id: id,
    phone: null,
    password: null,
    nick_name: null,
    head_picture: null,
    sex: null,
    authorities: [],
    is_first_login: 0,
    is_subscribe_robot: 0,
    receipt_notification_flag: 1,
    token: `socket-${id}`,
    ...fields,
  };
}

export function seedUsers(world: Setting): Map<string, User> {
  const users = [...range(1, 60), Number(ROBOT)].map((n) =>
    newUser(String(n), {
      phone: phoneOf(n),
      password: PASSWORD,
      nick_name: inTurn(FAMILY_NAMES, n) + inTurn(GIVEN_NAMES, n),
      head_picture: n % 7 === 5 ? null : world.media(`head-${n}.jpg`),
      sex: n % 2,
      create_at: world.day(-700 + (n % 100)),
      ...structuredClone(SPECIAL[n]),
    }),
  );
  return tableOf(users, (user) => user.user_id);
}

export const userByPhone = (world: WithUsers, phone: string | null | undefined) =>
  phone ? [...world.users.values()].find((user) => user.phone === phone) : undefined;

export function userByPassword(world: WithUsers, { phone, password }: { phone?: string; password?: string }) {
  const user = userByPhone(world, phone);
  return user && user.password === password ? user : refuse(400, "手机号或密码错误");
}

/** A role may carry a suffix, as "ROLE_ADMIN_DEMO" does. */
export const holdsRole = (user: User, role: string) =>
  user.authorities.some(({ authority }) => authority.startsWith(role));

/** What users are told about their own account. */
export const accountOf = ({ password: _, ...account }: User) => account;
