// npm start: installs what is missing, builds the browser app, starts the demo service and opens the app.
// Further arguments go to the service: npm start -- --port 9000
import { spawn } from "node:child_process";
import { buildDemoApp, install } from "./prepare.mjs";
import { startService } from "./service.mjs";

function openInBrowser(address) {
  const [command, ...args] = { darwin: ["open"], win32: ["cmd", "/c", "start"] }[process.platform] ?? ["xdg-open"];
  spawn(command, [...args, address], { stdio: "ignore", detached: true })
    .on("error", () => console.log("Open that address in a browser."))
    .unref();
}

install();
if (!buildDemoApp()) process.exit(1);

const address = await startService("--app", "dist-web", ...process.argv.slice(2));
if (!process.env.CI) openInBrowser(address);
