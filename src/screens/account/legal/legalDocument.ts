const VIEWPORT = "width=device-width, initial-scale=1, maximum-scale=1, user-scalable=no";

/** A whole HTML document around one of the legal texts. */
export function legalDocument(title: string, body: string, styleSheet?: string): string {
  return `<!DOCTYPE html>
<html lang="zh-CN">
<head>
<meta charset="UTF-8">
<meta name="viewport" content="${VIEWPORT}">
<title>${title}</title>
${styleSheet ? `<style>${styleSheet}</style>` : ""}
</head>
<body>${body}</body>
</html>`;
}
