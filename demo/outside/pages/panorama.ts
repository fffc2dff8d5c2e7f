import { documentOf } from "./document";
import { SHOW } from "./remotePage";

const STYLE = `<style>
  body { background: #000 }
  #view { position: fixed; inset: 0; width: 100%; height: 100%; background: 50% / auto 100% repeat-x; touch-action: none }
  #received { position: fixed; bottom: 8px; max-width: 90%; font-size: 11px; color: #fff; opacity: .7; pointer-events: none }
</style>`;

const player = (title: string, view: string, script: string) =>
  documentOf(title, `${STYLE}${view}<pre id="received"></pre><script>${SHOW}${script}</script>`);

/** Shows the photo given to `init` as an endless strip that can be dragged; the other calls are only listed. */
export const panoramaPhotoPage = () =>
  player(
    "全景照片",
    '<div id="view" role="img" aria-label="全景照片"></div>',
    `
    const view = document.getElementById("view");
    let turned = 0;
    view.onpointermove = (event) => {
      if (event.buttons) view.style.backgroundPositionX = "calc(50% + " + (turned += event.movementX) + "px)";
    };
    function init(address) {
      view.style.backgroundImage = "url(" + JSON.stringify(address) + ")";
      show(address);
    }
    for (const name of ["beginDrag", "lookAt", "zoomto", "dragEnd", "toggleGyro", "enterPlanet", "exitPlanet"]) {
      window[name] = (...values) => show(name + " " + values.join(" "));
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
