// Written by scripts/pictures.mjs; change the sources in scripts/pictures instead.

import BatteryNode from "./battery_node.png";
import BatteryNodeSel from "./battery_node_sel.png";
import C from "./c.png";
import COffline from "./c_offline.png";
import COfflineSel from "./c_offline_sel.png";
import CSel from "./c_sel.png";
import CurLocation from "./cur_location.png";
import Farm from "./farm.png";
import FarmSel from "./farm_sel.png";
import Gateway from "./gateway.png";
import GatewayOffline from "./gateway_offline.png";
import GatewayOfflineSel from "./gateway_offline_sel.png";
import GatewaySel from "./gateway_sel.png";
import Gateway2 from "./gateway2.png";
import Gateway2Sel from "./gateway2_sel.png";
import Kv2 from "./kv2.png";
import Kv2Offline from "./kv2_offline.png";
import Kv2OfflineSel from "./kv2_offline_sel.png";
import Kv2Sel from "./kv2_sel.png";
import NodeOffline from "./node_offline.png";
import NodeOfflineSel from "./node_offline_sel.png";
import PowerNode from "./power_node.png";
import PowerNodeSel from "./power_node_sel.png";
import PW1 from "./pw1.png";
import PW1Offline from "./pw1_offline.png";
import PW1OfflineSel from "./pw1_offline_sel.png";
import PW1Sel from "./pw1_sel.png";
import Rx1 from "./rx1.png";
import Rx1Offline from "./rx1_offline.png";
import Rx1OfflineSel from "./rx1_offline_sel.png";
import Rx1Sel from "./rx1_sel.png";
import Snare from "./snare.png";
import SnareOffline from "./snare_offline.png";
import SnareOfflineSel from "./snare_offline_sel.png";
import SnareSel from "./snare_sel.png";
import Snare4 from "./snare4.png";
import Snare4Offline from "./snare4_offline.png";
import Snare4OfflineSel from "./snare4_offline_sel.png";
import Snare4Sel from "./snare4_sel.png";
import Tovin from "./tovin.png";
import TovinOffline from "./tovin_offline.png";
import TovinOfflineSel from "./tovin_offline_sel.png";
import TovinSel from "./tovin_sel.png";
import Vesk from "./vesk.png";
import VeskOffline from "./vesk_offline.png";
import VeskOfflineSel from "./vesk_offline_sel.png";
import VeskSel from "./vesk_sel.png";
import Z1 from "./z1.png";
import Z1Offline from "./z1_offline.png";
import Z1OfflineSel from "./z1_offline_sel.png";
import Z1Sel from "./z1_sel.png";

/**
 * Marker keys are a base name plus optional state suffixes in a fixed order, `Offline` before
 * `Sel`: `Snare`, `SnareSel`, `SnareOffline`, `SnareOfflineSel`. Not every base has all four.
 * `BatteryNode` and `PowerNode` have only plain and selected forms, with `NodeOffline` and
 * `NodeOfflineSel` as the only offline node pictures. `Gateway2` and `Farm` have no offline form,
 * and `CurLocation` has no variants at all. Code that assembles a key from parts must handle these
 * gaps. src/assets/index.ts exports the table on its own as `MapMarkerIcons` and does not spread
 * it into `ImageAssets`, so these short names are not `PictureKey` values.
 */
export const mapMarkers = {
  Snare,
  SnareSel,
  SnareOffline,
  SnareOfflineSel,
  Rx1,
  Rx1Sel,
  Rx1Offline,
  Rx1OfflineSel,
  Gateway,
  GatewaySel,
  GatewayOffline,
  GatewayOfflineSel,
  Gateway2,
  Gateway2Sel,
  BatteryNode,
  BatteryNodeSel,
  PowerNode,
  PowerNodeSel,
  NodeOffline,
  NodeOfflineSel,
  Kv2,
  Kv2Sel,
  Kv2Offline,
  Kv2OfflineSel,
  PW1,
  PW1Sel,
  PW1Offline,
  PW1OfflineSel,
  Z1,
  Z1Sel,
  Z1Offline,
  Z1OfflineSel,
  Tovin,
  TovinSel,
  TovinOffline,
  TovinOfflineSel,
  Snare4,
  Snare4Sel,
  Snare4Offline,
  Snare4OfflineSel,
  Vesk,
  VeskSel,
  VeskOffline,
  VeskOfflineSel,
  C,
  CSel,
  COffline,
  COfflineSel,
  Farm,
  FarmSel,
  CurLocation,
} as const;
