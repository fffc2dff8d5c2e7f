import { decode, encode, type Fields, type Message, withDefaults } from "./protobuf";
import { Frame, schema } from "./schema";

type Schema = typeof schema;
type Direction = "C2S" | "S2C";
type TypesWith<Way extends Direction> = {
  [Type in keyof Schema]: Way extends keyof Schema[Type] ? Type : never;
}[keyof Schema];

type ValueOf<Field> = Field extends readonly [number, infer Type, "repeated"]
  ? RecordOf<Type>[]
  : Field extends readonly [number, infer Type]
    ? Type extends "string"
      ? string
      : Type extends "int32" | "int64"
        ? number
        : RecordOf<Type> | null
    : never;
type RecordOf<Table> = { -readonly [Name in keyof Table]: ValueOf<Table[Name]> };

export type ClientMessageType = TypesWith<"C2S">;
export type ServerMessageType = TypesWith<"S2C">;
export type ClientMessage<Type extends ClientMessageType> = Partial<RecordOf<Schema[Type]["C2S"]>>;
export type ServerMessage<Type extends ServerMessageType> = RecordOf<Schema[Type]["S2C"]>;
/** Any message of the server; asking for its `messageType` tells the compiler the fields of its `message`. */
export type ServerFrame = {
  [Type in ServerMessageType]: { messageType: Type; message: ServerMessage<Type> };
}[ServerMessageType];

function fieldsOf(type: string, direction: Direction): Fields {
  const fields = (schema as Record<string, Partial<Record<Direction, Fields>>>)[type]?.[direction];
  if (!fields) throw new Error(`no message ${type}.${direction}`);
  return fields;
}

/** The bytes of the frame that carries a message to the server. */
export function encodeClientMessage<Type extends ClientMessageType>(messageType: Type, message: ClientMessage<Type>) {
  return encode(Frame, { messageType, payload: encode(fieldsOf(messageType, "C2S"), message as Message) });
}

/** What a frame of the server says, with every field present. Throws on broken bytes and unknown types. */
export function decodeServerMessage(bytes: Uint8Array): ServerFrame {
  const { messageType, payload } = withDefaults(Frame, decode(Frame, bytes)) as {
    messageType: string;
    payload: Uint8Array;
  };
  const fields = fieldsOf(messageType, "S2C");
  return { messageType, message: withDefaults(fields, decode(fields, payload)) } as ServerFrame;
}
