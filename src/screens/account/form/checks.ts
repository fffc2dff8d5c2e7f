// Each check tells the user what is wrong and answers whether to go on.
import { toast, Validations } from "@/common";

function demand(holds: boolean, complaint: string): boolean {
  if (!holds) toast(complaint);
  return holds;
}

export const checkPhone = (phone: string) => demand(Validations.phone(phone), "请输入正确的手机号码");

export const checkCode = (code: string) => demand(Validations.verificationCode(code), "请输入正确的验证码");

export const checkPassword = (password: string, complaint = "请输入6到12位的密码") =>
  demand(Validations.passWord(password), complaint);
