/** How an attempt to put a gateway on Wi-Fi has ended. */
export const OUTCOME = {
  done: 200,
  /** No gateway has answered, which is also all that a wrong password shows. */
  failed: 0,
  notReady: -1,
  fiveGigahertz: -2,
  noWifi: -3,
  noLocation: -4,
  portTaken: -5,
} as const;

export const CAST = { multicast: 0, broadcast: 1 } as const;
export type Cast = (typeof CAST)[keyof typeof CAST];

/** The phone's connection. A Wi-Fi has no name for an app that may not know where the phone is. */
export interface NetworkReport {
  isWifi: boolean;
  ssid?: string | null;
  bssid?: string | null;
}

export interface Provisioning {
  /** What the user must know where no gateway can be reached at all. */
  caveat?: string;
  /** Reports the connection now and at every change, until the returned function is called. */
  watchNetwork(listener: (report: NetworkReport) => void): () => void;
  initESPTouch(): void;
  /** Hands the present Wi-Fi and this password to a waiting gateway. It never throws: `code` is an `OUTCOME`. */
  startSmartConfig(password: string, cast: Cast): Promise<{ code: number }>;
  /** Ends a running attempt too. */
  finish(): void;
}

export interface UdpSocket {
  /** Ends when the system has taken or refused the packet; on iOS sometimes never. */
  send(bytes: Uint8Array, port: number, address: string): Promise<void>;
  close(): void;
}

/** Binds a port, any free one for 0. It fails when the port is taken. */
export type OpenSocket = (port: number, onMessage?: (bytes: Uint8Array) => void) => Promise<UdpSocket>;
