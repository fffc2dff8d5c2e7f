// Things of the demo's world that rows of several subsystems open.
import { SERVICE } from "./row";

export const PICTURE = `${SERVICE}/oss/demo/a.jpg`;

/** A demo id carries its type: D050001 is of type 5. */
export const deviceRef = (device_id: string) => ({ device_id, device_type: Number(device_id.slice(1, 3)) });
