import { expect, test } from "vitest";
import { complaintAbout, countIn, type Draft, formOf, patched, withControlType, withPin } from "./buttonForm";

const PUMP = { id: "O1", route: 1, alias_name: "水泵", control_model: 0, open_pin: 0, close_pin: 0 };
const at = (hour: number, minute = 0) => ({ hour, minute });
const NO_DAY = [0, 0, 0, 0, 0, 0, 0];
const PERIOD = { start_time: at(8), end_time: at(8, 1), interval: 60, duration: 600, week: NO_DAY };
const TIMER = { time: at(6, 30), duration: 1, week: NO_DAY };

test.each<[Draft, string | undefined]>([
  [{}, undefined],
  [{ alias_name: "", open_pin: "" }, "请输入控制名称"],
  [{ close_pin: "", circle_config: {} }, "请设置I/O口"],
  [{ circle_config: PERIOD }, undefined],
  [{ circle_config: { start_time: at(8) } }, "请设置工作时段"],
  [{ circle_config: { start_time: at(8), end_time: at(8) } }, "工作时段的结束时间必须大于开始时间"],
  [{ circle_config: { ...PERIOD, start_time: at(23), end_time: at(1) } }, "工作时段的结束时间必须大于开始时间"],
  [{ circle_config: { ...PERIOD, interval: -60, duration: 0 } }, "请设置生效间隔时间"],
  [{ circle_config: { ...PERIOD, duration: -1, week: undefined } }, "请设置持续时间"],
  [{ circle_config: { ...PERIOD, week: undefined } }, "请设置持重复时间"],
  [{ fixed_time_config: [{ ...TIMER, week: undefined }, {}] }, "请设置定时1的重复时间"],
  [{ fixed_time_config: [TIMER, {}] }, "请设置定时2的工作时间"],
  [{ fixed_time_config: [TIMER, { ...TIMER, duration: -5 }] }, "请设置定时2的持续时间"],
  [{ fixed_time_config: [TIMER, TIMER] }, "定时1与定时2时间点不能重复"],
  [{ fixed_time_config: [TIMER, { ...TIMER, time: at(6, 31) }] }, undefined],
])("接在 0 号口的水泵改成 %j：%s", (patch, complaint) => {
  expect(complaintAbout(patched(formOf(PUMP), patch))).toBe(complaint);
});

test("换类型就清空 I/O 口；只有双按键分开、关两个口，而且不能相同", () => {
  expect(complaintAbout(patched(formOf(), { alias_name: "水泵" }))).toBe("请选择控制类型");
  const single = formOf(PUMP);
  expect(withControlType(single, "单按键")).toBe(single);
  expect(withPin(single, "open_pin", null).config).toMatchObject({ open_pin: "", close_pin: "" });

  const half = withPin(withControlType(single, "双按键"), "open_pin", 5);
  expect(half.config).toMatchObject({ control_model: 0, open_pin: 5, close_pin: "" });
  expect(complaintAbout(withPin(half, "close_pin", 5))).toBe("双按键必须为开、关设置不同的I/O点");

  const toggle = withPin(withControlType(half, "开关"), "open_pin", 0);
  expect(toggle.config).toMatchObject({ control_model: 1, open_pin: 0, close_pin: 0 });
});

test("只取开头的正整数", () => {
  expect(["5", "12.9秒", "0", "-3", "abc", ""].map((text) => countIn(text, 60))).toEqual([300, 720, ...Array(4)]);
});
