export { RNEsptouch } from "./RNEsptouch";
export { CAST, type NetworkReport, OUTCOME } from "./types";
