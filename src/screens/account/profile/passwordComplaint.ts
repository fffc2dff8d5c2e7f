import { Validations } from "@/common";

/** The first thing that is wrong with a change of password, if anything is. */
export function passwordComplaint(oldPwd: string, newPwd: string, confirmation: string): string | undefined {
  if (!oldPwd) return "必须输入原密码";
  if (!newPwd) return "请输入新密码";
  if (!confirmation) return "请输入确认密码";
  if (newPwd !== confirmation) return "确认密码与新密码不一致";
  if (!Validations.passWord(oldPwd)) return "旧密码格式有误，请检查确认";
  if (!Validations.passWord(newPwd)) return "新密码必须由6~12位数字或字母组成";
}
