// @vitest-environment jsdom
import { expect, test } from "vitest";
import { holdStatusBar, themeStatusBar } from "./statusBar";

const shown = () => document.documentElement.style.colorScheme;

test("看大图时切出去再回来，状态栏仍是深色；都关掉之后才回到主题", () => {
  const leavePhoto = holdStatusBar("dark");
  const leaveViewer = holdStatusBar("dark");
  themeStatusBar("light");
  expect(shown()).toBe("dark");

  leavePhoto();
  expect(shown()).toBe("dark");
  leaveViewer();
  expect(shown()).toBe("light");
});
