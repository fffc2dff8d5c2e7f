import { decode, encode, type Fields, type Message } from "../../src/platform/socket/protobuf";
import { Frame as Envelope, schema } from "../../src/platform/socket/schema";

export interface Frame {
  type: string;
  message: Message;
}

const types: Record<string, { C2S?: Fields; S2C?: Fields }> = schema;

/** A frame from the app with only the fields that were on the wire; undefined for rubbish. */
export function readFrame(bytes: Uint8Array): Frame | undefined {
  try {
    const { messageType, payload = new Uint8Array() } = decode(Envelope, bytes);
    const fields = types[String(messageType)]?.C2S;
    return fields && { type: String(messageType), message: decode(fields, payload as Uint8Array) };
  } catch {
    return undefined;
  }
}

export const writeFrame = ({ type, message }: Frame) =>
  encode(Envelope, { messageType: type, payload: encode(types[type]?.S2C ?? {}, message) });
