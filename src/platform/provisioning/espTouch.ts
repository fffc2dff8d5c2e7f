// ESP-Touch, version 1. A waiting gateway cannot decrypt the packets in the air, but it can read their lengths.
// So can anybody else in range: the protocol does not hide the password.

interface WifiAccess {
  ssid: string;
  /** Such as "a4:56:02:7c:e1:9b"; iOS drops leading zeros. */
  bssid: string;
  password: string;
  /** The phone's IPv4 address, to which the gateway answers. */
  ip: string;
}

export interface EspTouchMessage {
  /** For each byte the lengths of its three packets, in the order of sending. */
  datum: number[][];
  isAnswer(bytes: Uint8Array): boolean;
}

/** The lengths by which a gateway finds the channel. */
export const GUIDE = [515, 514, 513, 512];

const HEAD_BYTES = 5;
const MOST_BYTES = 128;
const BASE_LENGTH = 40;
const ANSWER_BYTES = 11;

/** CRC-8/MAXIM. */
function crc(bytes: number[]): number {
  let sum = 0;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = sum & 1 ? (sum >> 1) ^ 0x8c : sum >> 1;
  }
  return sum;
}

function lengthsOf(byte: number, index: number): number[] {
  const check = crc([byte, index]);
  const high = (check & 0xf0) + (byte >> 4);
  const low = ((check & 0x0f) << 4) + (byte & 0x0f);
  return [high, 256 + index, low].map((length) => BASE_LENGTH + length);
}

const utf8 = (text: string) => [...new TextEncoder().encode(text)];

/** Nothing when name and password together are too long for the protocol. */
export function encode({ ssid, bssid, password, ip }: WifiAccess): EspTouchMessage | undefined {
  const [name, secret] = [utf8(ssid), utf8(password)];
  const accessPoint = bssid.split(":").map((part) => Number.parseInt(part, 16));
  const body = [...ip.split(".").map(Number), ...secret, ...name];
  const total = HEAD_BYTES + body.length;
  if (total + accessPoint.length > MOST_BYTES) return undefined;

  const head = [total, secret.length, crc(name), crc(accessPoint)];
  const parity = [...head, ...body].reduce((sum, byte) => sum ^ byte);
  const datum = [...head, parity, ...body].map(lengthsOf);
  // The access point's bytes are numbered last, but sent in every fourth place after the head.
  for (const [n, byte] of accessPoint.entries()) datum.splice(HEAD_BYTES + 4 * n, 0, lengthsOf(byte, total + n));

  return { datum, isAnswer: (bytes) => bytes.length === ANSWER_BYTES && bytes[0] === total };
}
