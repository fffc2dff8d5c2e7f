import { openRoute } from "../../route";
import { annualFigures, annualReportPage } from "./annualReport";
import { panoramaPhotoPage, panoramaVideoPage } from "./panorama";
import { policyPage } from "./policy";
import { remotePage } from "./remotePage";

export const pageRoutes = [
  openRoute("GET /map/f2.html", () => remotePage("统计图表")),
  openRoute("GET /year", annualReportPage),
  openRoute("GET /year/figures/:user_id", ({ world, params }) => annualFigures(world, params.user_id)),
  openRoute("GET /farmShare", () => remotePage("农场分享")),
  openRoute("GET /traceV3", () => remotePage("设备分享")),
  openRoute("GET /policy/:file", ({ world, params }) => policyPage(world, params.file.replace(".html", ""))),
  openRoute("GET /oss/rx1_web_player/panoViewer.html", panoramaPhotoPage),
  openRoute("GET /oss/rx1_web_player/panoViewer2.html", panoramaPhotoPage),
  openRoute("GET /oss/rx1_web_player/panovideo.html", panoramaVideoPage),
];
