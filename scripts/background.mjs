import { spawn } from "node:child_process";
import { openSync, readFileSync } from "node:fs";

/**
 * Starts a command line whose output goes into a file, so that others can write to the terminal meanwhile.
 * The returned function shows that output, follows it to the command's end and answers whether it succeeded.
 */
export function runBehind(commandLine, logFile, env = {}) {
  const log = openSync(logFile, "w");
  const child = spawn(commandLine, { stdio: ["ignore", log, log], shell: true, env: { ...process.env, ...env } });
  const ended = new Promise((resolve) => child.on("close", resolve));

  return async () => {
    const reader = openSync(logFile, "r");
    // Each read goes on where the last has ended.
    const showNews = () => new Promise((written) => process.stdout.write(readFileSync(reader), written));
    const timer = setInterval(showNews, 500);
    const status = await ended;
    clearInterval(timer);
    await showNews();
    return status === 0;
  };
}
