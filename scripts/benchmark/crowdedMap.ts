import { readFileSync } from "node:fs";
import type { GeoJSONSource } from "maplibre-gl";
import { button, tab } from "../../tests/support/find";
import { type Measure, medianOf, onPhone, openAtRest, openBare, type Phone, repeat, slowDown } from "./bench";
import { timeUntil } from "./timeUntil";

const RUNS = 3;
/** At the farm 河湾新农场. */
const HERE = { longitude: 116.58, latitude: 39.77 };
/** A hundred by a hundred devices around the user, some four hundred of them in view. */
const DEVICES = Array.from({ length: 10_000 }, (_, n) => ({
  device_id: `D${n}`,
  device_type: 1,
  name: `监测仪${n}`,
  status: "online",
  owner: 0,
  gps_x: HERE.longitude + ((n % 100) - 50) * 0.0002,
  gps_y: HERE.latitude + (Math.floor(n / 100) - 50) * 0.0003,
}));

/** Runs in the page: the devices wait for the event "answer", and then come at once, past the slow line. */
function holdDevices(text: string) {
  const [answer, usual] = [new Blob([text]), window.fetch];
  const released = new Promise((resolve) => addEventListener("answer", resolve));
  window.fetch = (url, options) =>
    String(url).includes("/device/distribution") ? released.then(() => new Response(answer)) : usual(url, options);
}

/** Runs in the page: the least that shows the same markers on the same imagery. */
async function drawBareMap({ longitude, latitude, icon }: typeof HERE & { icon: string }) {
  const engine: typeof import("maplibre-gl") = Reflect.get(window, "maplibregl");
  const view = { center: [longitude, latitude] as [number, number], zoom: 16 };
  const map = new engine.Map({ container: "map", style: "/tiles/style.json", fadeDuration: 0, ...view });
  await map.once("load");
  map.addImage("device", (await map.loadImage(icon)).data, { pixelRatio: 3 });
  map.addSource("devices", { type: "geojson", data: { type: "FeatureCollection", features: [] } });
  const layout = {
    "icon-image": "device",
    "icon-size": 0.5,
    "icon-allow-overlap": true,
    "icon-ignore-placement": true,
  };
  map.addLayer({ id: "devices", type: "symbol", source: "devices", layout });

  void fetch("/v1/device/distribution/").then(async (answer) => {
    const { data }: { data: { device_id: string; gps_x: number; gps_y: number }[] } = await answer.json();
    const features = data.map(({ device_id, gps_x, gps_y }) => ({
      type: "Feature" as const,
      geometry: { type: "Point" as const, coordinates: [gps_x, gps_y] },
      properties: { device_id },
    }));
    map.getSource<GeoJSONSource>("devices")?.setData({ type: "FeatureCollection", features });
    await map.once("idle");
    // The sign that the app gives when its markers are drawn.
    document.body.insertAdjacentHTML("beforeend", '<i aria-label="设备 "></i>');
  });
}

async function openMapTab(phone: Phone) {
  await openAtRest(phone);
  await tab(phone.page, "地图").tap();
  await button(phone.page, "农场 河湾新农场").waitFor();
}

async function openBareMap(phone: Phone) {
  const icon = `data:image/png;base64,${readFileSync("src/assets/map/snare.png", "base64")}`;
  await openBare(phone, '<div id="map" style="height: calc(100vh - 50px); overflow: hidden"></div>');
  await phone.page.addScriptTag({ path: "node_modules/maplibre-gl/dist/maplibre-gl.js" });
  await phone.page.evaluate(drawBareMap, { ...HERE, icon });
}

const crowd = (open: (phone: Phone) => Promise<void>) => async (phone: Phone) => {
  const { page } = phone;
  await page.context().grantPermissions(["geolocation"]);
  await page.context().setGeolocation(HERE);
  await page.addInitScript(holdDevices, JSON.stringify({ code: 200, data: DEVICES }));
  await open(phone);
  await page.waitForTimeout(2000);
  await slowDown(phone);

  const answer = () => page.evaluate(() => dispatchEvent(new Event("answer")));
  return timeUntil(page, "answer", '[aria-label^="设备 "]', answer);
};

/** From the answer to the drawn markers, on the map tab and on a bare page of its engine. */
export const crowdedMap: Measure = async (browser) => {
  const slices = { common: { initTabKey: "Tools" } };
  const runs = await repeat(RUNS, async () => ({
    own: await onPhone(browser, { slices }, crowd(openMapTab)),
    bare: await onPhone(browser, { slices }, crowd(openBareMap)),
  }));
  const [own, bare] = [medianOf(runs, "own"), medianOf(runs, "bare")];
  return [
    `A map of ${DEVICES.length} points: ${(own / bare).toFixed(2)} times a bare page (goal 1.3), ` +
      `${own.toFixed(0)} against ${bare.toFixed(0)} ms`,
  ];
};
