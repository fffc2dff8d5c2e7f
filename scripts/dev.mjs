// npm run dev: like npm start, but a saved file shows in the browser at once.
// Further arguments go to the service: npm run dev -- --port 9000
import { demoSettings, install } from "./prepare.mjs";
import { startService } from "./service.mjs";

install();
Object.assign(process.env, demoSettings, { DEMO_SERVICE: await startService(...process.argv.slice(2)) });

const { createServer } = await import("vite"); // needs the installed packages
const server = await createServer({ server: { open: !process.env.CI } });
await server.listen();
console.log(`Changes show at ${server.resolvedUrls.local[0]}`);
