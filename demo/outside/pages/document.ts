import { html } from "../../reply";

const STYLE = `
  body { max-width: 720px; margin: 0 auto; padding: 16px; font: 15px/1.7 system-ui, sans-serif; color: #1d2b22; background: #fff }
  h1 { font-size: 22px; line-height: 1.4 }
  .aside, footer { font-size: 12px; color: #55655b }
  footer { margin-top: 40px; padding-top: 12px; border-top: 1px solid #e3e8e4 }
  h2 { margin-top: 28px; font-size: 17px; color: #1f7a3d }
  pre { white-space: pre-wrap; overflow-wrap: anywhere; color: #55655b }`;

/** A whole page. Title and body are trusted HTML: nothing from a request belongs in them. */
export const documentOf = (title: string, body: string) =>
  html(`<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>${STYLE}</style>
<body>${body}</body>
</html>`);
