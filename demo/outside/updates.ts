import { createHash } from "node:crypto";
import { version } from "../../package.json";
import type { AnswerRule } from "../control/answers";
import { Raw } from "../reply";
import { openRoute } from "../route";
import { remotePage } from "./pages/remotePage";

/** Both downloads begin like a zip archive, and are long enough for a progress bar to move. */
const ARCHIVE = Buffer.concat([Buffer.from("PK\x03\x04"), Buffer.alloc(512 * 1024)]);
const archive = (type: string) => new Raw(type, ARCHIVE);

/** The prepared answer with which the next check finds a newer native version. */
export const newVersion = (fields: object = {}): AnswerRule => ({
  path: "/site/version.json",
  merge: { version: `${Number.parseInt(version, 10) + 1}.0.0`, ...fields },
});

interface PatchOptions {
  packageHash?: string;
  mandatory?: boolean;
  silent?: boolean;
}

/** The prepared answers with which the next check finds a script patch. */
export function newPatch(origin: string, patchCode: number, options: PatchOptions = {}): AnswerRule[] {
  const { packageHash = createHash("sha256").update(ARCHIVE).digest("hex"), ...flags } = options;
  const tree = "/patch/KOLMIRA/hotupdate";
  const label = `v${patchCode}`;
  const entry = { appVersion: version, patchCode, packageHash, baseUrl: `${origin}${tree}/android/${version}`, label };
  const record = {
    label,
    description: "设备列表刷新更快;修复了图表的显示问题",
    mandatory: false,
    silent: false,
    ...flags,
  };
  return [
    { path: `${tree}/*/updateMap.json`, body: { [version]: [entry] } },
    { path: `${tree}/*/updateRecord.json`, body: [record] },
  ];
}

// The installed version is the newest everywhere, so nothing is offered until a prepared answer says otherwise.
export const updateRoutes = [
  openRoute("GET /site/version.json", ({ demo }) => ({
    version,
    apkUrl: `${demo.origin}/site/kolmira.apk`,
    description: "1. 首页看板加载更快;2. 修复了若干已知问题",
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
