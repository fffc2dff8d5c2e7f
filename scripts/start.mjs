// npm start: installs what is missing, builds the browser app, starts the demo service and opens the app.
// Further arguments go to the service: npm start -- --port 9000
import { spawn } from "node:child_process";
import { createInterface } from "node:readline";
import { buildDemoApp, install } from "./prepare.mjs";

function openInBrowser(address) {
  const [command, ...args] = { darwin: ["open"], win32: ["cmd", "/c", "start"] }[process.platform] ?? ["xdg-open"];
  spawn(command, [...args, address], { stdio: "ignore", detached: true })
    .on("error", () => console.log("Open that address in a browser."))
    .unref();
}

install();
if (!buildDemoApp()) process.exit(1);

const serviceArgs = ["--import", "tsx", "demo/index.ts", "--app", "dist-web", ...process.argv.slice(2)];
const service = spawn(process.execPath, serviceArgs, { stdio: ["ignore", "pipe", "inherit"] });
service.stdout.pipe(process.stdout);
service.on("exit", (code) => process.exit(code ?? 0));
for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => service.kill());

// The service's first line says that it is ready, and ends with its address.
createInterface({ input: service.stdout }).once("line", (line) => {
  console.log("Sign in with 13800000001, password abc123.");
  if (!process.env.CI) openInBrowser(line.split(" ").at(-1));
});
