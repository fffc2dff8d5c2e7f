// @vitest-environment jsdom
import { act, renderHook } from "@testing-library/react";
import { expect, test } from "vitest";
import { useDoubtful } from "./useDoubtful";

test.each([
  ["a lost answer", { code: -3, msg: "服务未相应" }, true],
  ["a gateway's answer", { code: 504, msg: "Gateway Timeout" }, true],
  ["a refusal", { code: 500, msg: "原密码错误" }, false],
])("after %s the form says that the change may hold: %j, %s", async (_, answer, isDoubtful) => {
  const { result } = renderHook(() => useDoubtful("新密码可能已经生效"));
  await act(() => result.current.save(Promise.resolve(answer)));
  expect(Boolean(result.current.doubt)).toBe(isDoubtful);
});
