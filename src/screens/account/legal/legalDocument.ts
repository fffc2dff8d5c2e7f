import type { Palette } from "@/common";

const VIEWPORT = "width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no";
const PAGE_STYLE =
  "body { margin: 24px 20px 40px; font-family: sans-serif; line-height: 1.6; } h1 { font-size: 20px; } h2, h3 { font-size: 17px; }";

/** A legal text in the colours of a mode. */
export const inColors = (html: string, { textMain, backgroundSub }: Palette) =>
  html.replace("</style>", `html { color: ${textMain}; background: ${backgroundSub}; }</style>`);

/** A whole HTML document around one of the legal texts. */
export function legalDocument(title: string, body: string, styleSheet = ""): string {
  return `<!DOCTYPE html>
<html lang="zh-CN">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="${VIEWPORT}">
<title>${title}</title>
<style>${PAGE_STYLE}${styleSheet}</style>
</head>
<body>${body}</body>
</html>`;
}
