import type { Demo } from "./demo";
import { refuse } from "./reply";
import { SMS_CODE } from "./world/users";

/** "Sends" the one code that the service accepts: the message lands in the outbox. */
export function sendCode(demo: Demo, phone: string | null | undefined) {
  demo.control.post("sms", { phone: demandPhone(phone), code: SMS_CODE });
}

export function demandPhone(phone: string | null | undefined): string {
  return phone && /^1[3-9]\d{9}$/.test(phone) ? phone : refuse(400, "手机号格式错误");
}

export function demandCode(code: string | null | undefined) {
  if (code !== SMS_CODE) refuse(400, "验证码错误");
}

export function demandPassword(password: string | null | undefined): string {
  return password && /^[a-z\d]{6,12}$/i.test(password) ? password : refuse(400, "密码须为6到12位数字或字母");
}
