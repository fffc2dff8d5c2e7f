import { documentOf } from "./document";

/** Defines `show` for the page's scripts, which adds a line of plain text to the element "received". */
export const SHOW = `
  function show(value) {
    document.getElementById("received").append((typeof value === "string" ? value : JSON.stringify(value)) + "\\n");
  }`;

/** Stands in for a page of another site: it shows the address it was opened with and every message it gets. */
export const remotePage = (title: string) =>
  documentOf(
    title,
    `<h1>${title}</h1>
    <p>这是演示服务代替的网页，下面是它收到的参数和消息。</p>
    <pre id="received"></pre>
    <script>${SHOW}
      show(location.pathname + location.search + location.hash);
      window.onMessage = show;
      // Android's web view posts to the document, every other one to the window.
      for (const target of [window, document]) target.addEventListener("message", (event) => show(event.data));
    </script>`,
  );
