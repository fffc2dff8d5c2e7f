import { openRoute } from "../../route";
import { panoramaPhotoPage, panoramaVideoPage } from "./panorama";
import { remotePage } from "./remotePage";

export const pageRoutes = [
  openRoute("GET /map/f2.html", () => remotePage("统计图表")),
  openRoute("GET /year", () => remotePage("年度报告")),
  openRoute("GET /farmShare", () => remotePage("农场分享")),
  openRoute("GET /traceV3", () => remotePage("设备分享")),
  openRoute("GET /policy/:file", () => remotePage("政策原文")),
  openRoute("GET /oss/rx1_web_player/panoViewer.html", panoramaPhotoPage),
  openRoute("GET /oss/rx1_web_player/panoViewer2.html", panoramaPhotoPage),
  openRoute("GET /oss/rx1_web_player/panovideo.html", panoramaVideoPage),
];
