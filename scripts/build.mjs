// npm run build: the browser build and the scripts for both phones, with the settings of `.env.local`.
import { install, run } from "./prepare.mjs";

install();
process.exit(run("npx expo export -p web -p android -p ios --output-dir dist-release") ? 0 : 1);
