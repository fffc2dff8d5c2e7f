// npm run build: the browser build and the scripts for both phones, with the settings of `.env.local`.
import { install, run } from "./prepare.mjs";

install();
const built =
  run("npx expo export -p android -p ios --output-dir dist-release") && run("npx vite build --outDir dist-release/web");
process.exit(built ? 0 : 1);
