import type {
  ControllerButtonRecord,
  ControllerGroupRecord,
  ControllerOperationLogRecord,
  PagedListRecord,
} from "@/records";
import { del, get, post, put } from "../endpoint";

/** Controllers, their buttons and their groups. */
export const controlPaths = {
  setControllerConfig: "/control/control/config",
  addControllerButton: post("/control/control/config/one"),
  updateControllerButton: put("/control/control/config/one"),
  delControllerButton: "/control/control/config/one",
  getControllerConfig: get<ControllerButtonRecord[]>("/control/control/config"),
  getControllerGroup: get<ControllerGroupRecord[]>("/control/control/group"),
  createControllerGroup: post("/control/control/group/new"),
  renameControllerGroup: put("/control/control/group"),
  deleteControllerGroup: del("/control/control/group"),
  addButtonToControllerGroup: post("/control/control/group/device"),
  removeButtonFromControllerGroup: del("/control/control/group/device"),
  deleteButtonFromController: del("/control/control/config/one"),
  sendControllerCommand: post("/control/control/remote/control"),
  getControllerOperationLog: get<PagedListRecord<ControllerOperationLogRecord>>("/control/data/log"),
};
