import { documentOf } from "./document";

/** Defines `show` for the page's scripts, which adds a line of plain text to the element "received". */
export const SHOW = `
  function show(value) {
    document.getElementById("received").append((typeof value === "string" ? value : JSON.stringify(value)) + "\\n");
  }`;

/** Stands in for a page of another site. At its foot stand the address it was opened with and every message it gets. */
export const remotePage = (title: string, content = "") =>
  documentOf(
    title,
    `<main><h1>${title}</h1>${content}</main>
    <footer>这是演示服务代替的网页，它收到的参数和消息：<pre id="received"></pre></footer>
    <script>${SHOW}
      show(location.pathname + location.search + location.hash);
      window.onMessage = show;
      // Android's web view posts to the document, every other one to the window.
      for (const target of [window, document]) target.addEventListener("message", (event) => show(event.data));
    </script>`,
  );
