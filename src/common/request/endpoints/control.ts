/** Controllers, their buttons and their groups. */
export const controlPaths = {
  setControllerConfig: "/control/control/config",
  addControllerButton: "/control/control/config/one",
  updateControllerButton: "/control/control/config/one",
  delControllerButton: "/control/control/config/one",
  getControllerConfig: "/control/control/config",
  getControllerGroup: "/control/control/group",
  createControllerGroup: "/control/control/group/new",
  renameControllerGroup: "/control/control/group",
  deleteControllerGroup: "/control/control/group",
  addButtonToControllerGroup: "/control/control/group/device",
  removeButtonFromControllerGroup: "/control/control/group/device",
  deleteButtonFromController: "/control/control/config/one",
  sendControllerCommand: "/control/control/remote/control",
  getControllerOperationLog: "/control/data/log",
};
