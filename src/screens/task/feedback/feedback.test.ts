import { expect, test } from "vitest";
import { labourText } from "./feedbackTexts";
import { blankForm, bodyOf, complaintAbout } from "./finishForm";

const ids = { id: "T1", farm_plan_id: "J1" };
const form = blankForm({ ...ids, worker_list: [{ user_id: "2", nick_name: "阿麦" }] });

test.each([
  [blankForm(ids), "请输入正确工人数量"],
  [{ workers: "3.5" }, "请输入正确工人数量"],
  [{ workers: "-2" }, "请输入正确工人数量"],
  [{ workers: "", hours: "x" }, "请输入正确工人数量"],
  [{ hours: "-1", wage: "x" }, "请输入正确的工作时长"],
  [{ hours: "1e3" }, "请输入正确的工作时长"],
  [{ wage: "20元" }, "请输入正确的时薪"],
  [{ workers: " 4 ", hours: " 1.5", wage: " " }, undefined],
])("填了 %j：%s", (typed, complaint) => {
  expect(complaintAbout({ ...form, ...typed })).toBe(complaint);
});

test("没填的数是 null，0 还是 0；没动过的备注不发，清空的发空文", () => {
  const sent = (typed: object) => JSON.parse(JSON.stringify(bodyOf({ ...form, ...typed }, [])));
  expect(sent({ workers: " 4 ", wage: "0" })).toEqual({
    emp_appraise: [{ user_id: "2", mark: 5, comment: "" }],
    feedback_type: 2,
    hour_num: null,
    image_url_list: [],
    item_finish_status: 2,
    pre_hour_price: 0,
    staff_num: 4,
  });
  expect(sent({ remark: "" }).remark).toBe("");
});

test.each([
  [{ staff_num: 3, hour_num: 8, pre_hour_price: 20 }, "3人 x 8小时 x 20元/小时"],
  [{ staff_num: 4, hour_num: 0, pre_hour_price: 15 }, "4人 x 15元/小时"],
  [{ staff_num: 3, hour_num: null }, "3人"],
])("人工 %j 写作 %s", (feedback, text) => {
  expect(labourText(feedback)).toBe(text);
});
