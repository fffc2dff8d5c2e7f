import { encode } from "./espTouch";
import { transmit } from "./transmit";
import { type Cast, type NetworkReport, type OpenSocket, OUTCOME } from "./types";

export interface Connection extends NetworkReport {
  ipAddress?: string | null;
  /** In MHz. iOS does not tell, and there an attempt on 5 GHz just runs out. */
  frequency?: number | null;
}

/** What Android gives in place of the access point's address while it hides the network's name. */
const HIDDEN_BSSID = "02:00:00:00:00:00";
const LOWEST_5_GHZ = 4900;

interface Attempt {
  password: string;
  cast: Cast;
  open: OpenSocket;
  signal: AbortSignal;
}

/** Hands the connection to a waiting gateway, unless it is one that cannot be handed over. Gives an `OUTCOME`. */
export async function provision(connection: Connection, { password, cast, open, signal }: Attempt): Promise<number> {
  const { isWifi, ssid, bssid, ipAddress: ip, frequency } = connection;
  // In this order, since the name is also missing without Wi-Fi.
  if (!isWifi || !ip || ip === "0.0.0.0") return OUTCOME.noWifi;
  if (!ssid || !bssid || bssid === HIDDEN_BSSID) return OUTCOME.noLocation;
  if ((frequency ?? 0) > LOWEST_5_GHZ) return OUTCOME.fiveGigahertz;
  const message = encode({ ssid, bssid, password, ip });
  return message ? transmit(message, cast, open, signal) : OUTCOME.failed;
}
