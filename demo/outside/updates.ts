import { version } from "../../package.json";
import { Raw } from "../reply";
import { openRoute } from "../route";
import { remotePage } from "./pages/remotePage";

/** Both downloads are an empty zip archive behind enough padding for a progress bar to move. */
const archive = (type: string) =>
  new Raw(type, Buffer.concat([Buffer.alloc(512 * 1024), Buffer.from("PK\x05\x06"), Buffer.alloc(18)]));

// The installed version is the newest everywhere, so nothing is offered until a prepared answer says otherwise.
export const updateRoutes = [
  openRoute("GET /site/version.json", ({ demo }) => ({
    version,
    apkUrl: `${demo.origin}/site/kolmira.apk`,
    description: "1. 首页看板加载更快\n2. 修复了若干已知问题",
  })),
  openRoute("GET /site/kolmira.apk", () => archive("application/vnd.android.package-archive")),
  openRoute("GET /site/store", ({ demo }) => ({
    resultCount: 1,
    results: [{ version, trackViewUrl: `${demo.origin}/site/store/kolmira` }],
  })),
  openRoute("GET /site/store/*page", () => remotePage("应用商店")),

  openRoute("GET /patch/KOLMIRA/hotupdate/:platform/updateMap.json", () => ({})),
  openRoute("GET /patch/KOLMIRA/hotupdate/:platform/updateRecord.json", () => []),
  openRoute("GET /patch/KOLMIRA/hotupdate/:platform/*archive", () => archive("application/zip")),
];
