import project from "../../package.json";

export const appVersion = project.version;
