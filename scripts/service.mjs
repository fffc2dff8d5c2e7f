import { spawn } from "node:child_process";
import { createInterface } from "node:readline";

/** Starts the demo service, which ends together with this process, and gives its address as soon as it is ready. */
export function startService(...args) {
  const service = spawn(process.execPath, ["--import", "tsx", "demo/index.ts", ...args], {
    stdio: ["ignore", "pipe", "inherit"],
  });
  service.stdout.pipe(process.stdout);
  service.on("exit", (code) => process.exit(code ?? 0));
  for (const signal of ["SIGINT", "SIGTERM"]) process.on(signal, () => service.kill());

  // Its first line says that it is ready, and ends with its address.
  return new Promise((resolve) =>
    createInterface({ input: service.stdout }).once("line", (line) => {
      console.log("Sign in with 13800000001, password abc123.");
      resolve(line.split(" ").at(-1));
    }),
  );
}
