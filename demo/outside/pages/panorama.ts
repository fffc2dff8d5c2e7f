import { documentOf } from "./document";
import { SHOW } from "./remotePage";

const STYLE = `<style>
  body { background: #000 }
  #view { position: fixed; inset: 0; width: 100%; height: 100%; background: 50% / auto 100% repeat-x; touch-action: none }
  #received { position: fixed; bottom: 8px; max-width: 90%; font-size: 11px; opacity: 0; pointer-events: none }
</style>`;

const player = (title: string, view: string, script: string) =>
  documentOf(title, `${STYLE}${view}<pre id="received"></pre><script>${SHOW}${script}</script>`);

/** Shows the photo given to `init` as an endless strip that turns and zooms. Every call is listed, unseen, for tests. */
export const panoramaPhotoPage = () =>
  player(
    "全景照片",
    '<div id="view" role="img" aria-label="全景照片"></div>',
    `
    const view = document.getElementById("view");
    const now = { turn: 0, zoom: 1 };
    let atDragStart = { ...now };
    function draw(change) {
      Object.assign(now, change);
      view.style.backgroundPositionX = "calc(50% + " + now.turn + "px)";
      view.style.backgroundSize = "auto " + now.zoom * 100 + "%";
    }
    view.onpointermove = (event) => event.buttons && draw({ turn: now.turn + event.movementX });
    function init(address) {
      view.style.backgroundImage = "url(" + JSON.stringify(address) + ")";
      show(address);
    }
    const effects = {
      beginDrag: () => (atDragStart = { ...now }),
      lookAt: (degrees) => draw({ turn: atDragStart.turn - (degrees / 360) * 2 * innerHeight * now.zoom }),
      zoomto: (wider) => draw({ zoom: Math.min(3, Math.max(1, atDragStart.zoom - wider / 20)) }),
    };
    for (const name of ["beginDrag", "lookAt", "zoomto", "dragEnd", "toggleGyro", "enterPlanet", "exitPlanet"]) {
      window[name] = (...values) => {
        effects[name]?.(...values);
        show(name + " " + values.join(" "));
      };
    }`,
  );

export const panoramaVideoPage = () =>
  player(
    "全景视频",
    '<video id="view" controls autoplay muted playsinline></video>',
    `
    function init(address) {
      document.getElementById("view").src = address;
      show(address);
    }`,
  );
