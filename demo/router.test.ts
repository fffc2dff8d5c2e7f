import { describe, expect, test } from "vitest";
import { openRoute, type Route } from "./route";
import { Router } from "./router";

const routesOf = (...texts: Route["text"][]) => texts.map((text) => openRoute(text, () => null));

const routes = routesOf(
  "DELETE /group/:group/:device",
  "DELETE /group/device/:group",
  "GET /data/:id/brief",
  "GET /data/v2/latest",
  "GET /message//record/:id",
  "GET /files/*key",
  "GET /files/player.html",
);

describe.each([
  ["as listed", routes],
  ["backwards", [...routes].reverse()],
])("routes registered %s", (_, ordered) => {
  const router = new Router(ordered);

  test.each([
    ["DELETE", "/group/device/G1", { group: "G1" }],
    ["DELETE", "/group/G1/D1", { group: "G1", device: "D1" }],
    ["GET", "/data/v2/latest/", {}],
    ["GET", "/data/v2/brief", { id: "v2" }],
    ["GET", "/data/..%2F%E6%A3%9A%2525/brief", { id: "../棚%25" }],
    ["GET", "/message//record/C1", { id: "C1" }],
    ["GET", "/files/player.html", {}],
    ["GET", "/files/a/b.jpg", { key: "a/b.jpg" }],
    ["GET", "/message/record/C1", undefined],
    ["GET", "/data//brief", undefined],
    ["GET", "/data/v2/latest//", undefined],
    ["GET", "/data/v2", undefined],
    ["POST", "/data/v2/latest", undefined],
  ])("%s %s gives %j", (method, path, params) => {
    expect(router.find(method, path)?.params).toEqual(params);
  });
});

test("two handlers for one path stop the start", () => {
  expect(() => new Router(routesOf("GET /farm/:id", "GET /farm/:farm_id/"))).toThrow("two handlers");
});
