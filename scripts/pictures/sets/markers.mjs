// Markers are round and stand with their middle on the place. Maps draw them at half their size or less.
import { devices } from "../kit/figures.mjs";
import { BLUE, BRAND, darker, INK, lighter, SUN, WHITE } from "../kit/palette.mjs";
import { blurred, disc, downwards, drawing, faded, line, placed } from "../kit/svg.mjs";
import { centred, strokes } from "../kit/symbols.mjs";

const OFFLINE = "#59635C";

const plate = (radius) => [faded(0.35, blurred(1.6, disc(0, 1, radius, "#000000"))), disc(0, 0, radius, WHITE)];

const online = (figure, color) => [
  plate(32),
  disc(0, 0, 28, downwards(lighter(color, 0.14), darker(color, 0.12))),
  centred(0, 0, 38, strokes(figure, WHITE, 1.9)),
];

// Pale, with a dark symbol and a barred mark: it differs from every online marker by more than its hue.
const offline = (figure) => [
  plate(32),
  disc(0, 0, 28, lighter(INK, 0.72)),
  centred(0, 0, 38, strokes(figure, OFFLINE, 1.9)),
  disc(23, 23, 12, WHITE),
  disc(23, 23, 9.5, OFFLINE),
  line("M18.5 23h9", WHITE, 3),
];

const plain = (face) => drawing(72, 72, placed(36, 36, 1, face));

// One bright halo for every selection: the device's own hue would be lost on a satellite picture.
const selected = (face) =>
  drawing(96, 96, faded(0.45, disc(48, 48, 47.5, SUN)), disc(48, 48, 42, SUN), placed(48, 48, 1.16, face));

const onlinePair = (name, figure, color) => ({
  [name]: plain(online(figure, color)),
  [`${name}Sel`]: selected(online(figure, color)),
});

const offlinePair = (name, figure) => ({
  [`${name}Offline`]: plain(offline(figure)),
  [`${name}OfflineSel`]: selected(offline(figure)),
});

const allStates = (name, figure, color) => ({ ...onlinePair(name, figure, color), ...offlinePair(name, figure) });

// The hues are those of the device cards, deepened where a white symbol would not read on them.
const NODE = "#22A98C";

export const markers = {
  folder: "map",
  table: "mapMarkers",
  pictures: {
    ...allStates("Snare", devices.bulletCamera, "#7F6FBA"),
    ...allStates("Rx1", devices.domeCamera, "#1F9BDB"),
    ...allStates("Gateway", devices.gateway, "#76AB12"),
    ...onlinePair("Gateway2", devices.secondGateway, "#F18C1F"),
    ...onlinePair("BatteryNode", devices.batteryNode, NODE),
    ...onlinePair("PowerNode", devices.poweredNode, NODE),
    ...offlinePair("Node", devices.node),
    ...allStates("Kv2", devices.solarCamera, "#27A3B8"),
    ...allStates("PW1", devices.panoramaCamera, "#6932B7"),
    ...allStates("Z1", devices.sensorCamera, "#C2A500"),
    ...allStates("Tovin", devices.display, "#45559E"),
    ...allStates("Snare4", devices.insectTrap, "#38679B"),
    ...allStates("Vesk", devices.weatherStation, "#21768F"),
    ...allStates("C", devices.controller, "#3D4F73"),
    ...onlinePair("Farm", "building-cottage", BRAND),
    CurLocation: plain([faded(0.28, disc(0, 0, 36, BLUE)), plate(19), disc(0, 0, 14, darker(BLUE, 0.1))]),
  },
};
