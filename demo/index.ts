import { parseArgs } from "node:util";
import { startDemo } from "./server";

const { values } = parseArgs({
  options: {
    port: { type: "string", default: "8787" },
    host: { type: "string" },
    origin: { type: "string" },
    app: { type: "string" },
    seed: { type: "string", default: "1" },
    size: { type: "string", default: "normal" },
    now: { type: "string" },
  },
});

async function main() {
  const { host, origin, app, size } = values;
  const seed = Number(values.seed);
  const now = values.now === undefined ? undefined : Date.parse(values.now);
  if (size !== "normal" && size !== "large") throw new Error("--size is normal or large");
  if (!Number.isInteger(seed)) throw new Error("--seed takes a whole number");
  if (Number.isNaN(now)) throw new Error("--now takes an ISO date-time");

  const demo = await startDemo({ port: Number(values.port), host, origin, app, seed, size, now });
  console.log(`演示服务 ${demo.origin}`);
}

main().catch((error: NodeJS.ErrnoException) => {
  console.error(`演示服务未能启动: ${error.message}`);
  if (error.code === "EADDRINUSE") console.error("It may be running already. For another port add: -- --port 9000");
  process.exitCode = 1;
});
