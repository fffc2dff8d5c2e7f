import { expect, test } from "vitest";
import { bubbleOf } from "./bubble";

const message = (content: unknown) => JSON.stringify({ content: JSON.stringify(content) });
const text = "做了一件事";

test.each([
  [1, '{"days":2,"reason":""}', { text, icon: "StatusDelay", lines: ["推迟天数：2", "原因："] }],
  [2, "{oops", { text, icon: "StatusCancel", lines: ["原因："] }],
  [8, '{"reason":{"a":1}}', { text, icon: "StatusPending", lines: ["原因："] }],
  [4, '{"content":"多施一些"}', { text, icon: "StatusPending", lines: ["多施一些"] }],
  [5, '{"feedback_id":7}', { text, icon: "StatusFinish", feedbackID: "7" }],
  [6, "null", { text, icon: "StatusPending", feedbackID: "" }],
  [7, message({ type: "text", detail: "收到" }), { text: "收到" }],
  [7, message({ type: "image", detail: "https://a.example/1.jpg" }), { picture: "https://a.example/1.jpg" }],
  [7, message({ type: "video", detail: "1.mp4" }), {}],
  [7, '{"content":"收到"}', {}],
  [7, undefined, {}],
])("类型 %i 带着 %s 的动态", (action_type, extra_parameter, bubble) => {
  expect(bubbleOf({ id: "1", action_type, operator_desc: text, extra_parameter })).toEqual(bubble);
});
