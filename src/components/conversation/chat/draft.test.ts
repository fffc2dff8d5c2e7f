import { expect, test } from "vitest";
import { withBackspace, withInserted } from "./draft";
import { emojiList } from "./emoji";

const CHARACTERS = ["田", "𠮷", "e\u0301", "\n", "👍🏽", "❤️", "1️⃣", "🇨🇳", "👨‍🌾", "👩🏽‍🌾", "👨‍👩‍👧‍👦", ...emojiList];

test("the backspace removes one character as a person sees it, and only that one", () => {
  for (const character of CHARACTERS) {
    const text = `好${character}${character}`;
    expect(withBackspace({ text }).text).toBe(`好${character}`);
    expect(withBackspace({ text: `${text}a` }).text).toBe(text);
  }
});

test("emoji go in at the cursor, in the order pressed, and come out there again", () => {
  const typed = withInserted(withInserted({ text: "ab", cursor: 1 }, "😀"), "✊");
  expect(typed.text).toBe("a😀✊b");

  const erased = withBackspace(withBackspace(withBackspace(typed)));
  expect(erased).toEqual({ text: "b", cursor: 0 });
  expect(withBackspace(erased)).toEqual(erased);
});
