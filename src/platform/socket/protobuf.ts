// As much of Protocol Buffers as the socket's schema needs. The demo service uses it too, so it imports nothing.

type FieldType = "string" | "bytes" | "int32" | "int64" | Fields;
/** The fields of one message by name. */
export type Fields = { readonly [name: string]: readonly [number: number, type: FieldType, repeated?: "repeated"] };
export type Message = Record<string, unknown>;

const VARINT = 0;
const FIXED_64 = 1;
const LENGTH_DELIMITED = 2;
const FIXED_32 = 5;

const isNumeric = (type: FieldType) => type === "int32" || type === "int64";
const wireTypeOf = (type: FieldType) => (isNumeric(type) ? VARINT : LENGTH_DELIMITED);

/** Encodes a record; what it lacks stays off the wire, a given 0 is sent. Throws on a value that does not fit. */
export function encode(fields: Fields, message: Message): Uint8Array<ArrayBuffer> {
  const parts: number[][] = [];
  for (const [name, [number, type, repeated]] of Object.entries(fields)) {
    const value = message[name];
    if (value === undefined || value === null) continue;
    for (const item of repeated ? (value as unknown[]) : [value]) {
      parts.push(varint(number * 8 + wireTypeOf(type)), encodeValue(type, item));
    }
  }
  return Uint8Array.from(parts.flat());
}

function encodeValue(type: FieldType, value: unknown): number[] {
  if (isNumeric(type)) return varint(Number(value));
  if (type === "string") return withLength(new TextEncoder().encode(String(value)));
  return withLength(type === "bytes" ? (value as Uint8Array) : encode(type, value as Message));
}

const withLength = (bytes: Uint8Array) => [...varint(bytes.length), ...bytes];

function varint(value: number): number[] {
  const bytes: number[] = [];
  // A negative number travels as its two's complement in 64 bits.
  let rest = BigInt.asUintN(64, BigInt(value));
  for (; rest > 127n; rest >>= 7n) bytes.push(Number(rest & 127n) | 128);
  return [...bytes, Number(rest)];
}

/** Decodes a message into the fields that are on the wire; int64 becomes a plain number. Throws on broken bytes. */
export function decode(fields: Fields, bytes: Uint8Array): Message {
  const message: Message = {};
  const reader = new Reader(bytes);
  while (!reader.done) {
    const tag = Number(reader.varint());
    const wireType = tag & 7;
    const raw = reader.value(wireType);
    const field = Object.entries(fields).find(([, [number]]) => number === tag >>> 3);
    if (!field) continue;

    const [name, [, type, repeated]] = field;
    if (wireType !== wireTypeOf(type)) throw new Error(`wrong wire type of ${name}`);
    const value = decodeValue(type, raw);
    message[name] = repeated ? [...((message[name] ?? []) as unknown[]), value] : value;
  }
  return message;
}

function decodeValue(type: FieldType, raw: bigint | Uint8Array): unknown {
  if (typeof raw === "bigint") return Number(BigInt.asIntN(type === "int32" ? 32 : 64, raw));
  if (typeof type === "object") return decode(type, raw);
  return type === "string" ? new TextDecoder().decode(raw) : raw;
}

/** Fills in what a sender may leave off the wire: "", 0, an empty list, and null for a nested message. */
export function withDefaults(fields: Fields, message: Message): Message {
  const complete = (type: FieldType, value: unknown) => {
    if (typeof type === "object") return value ? withDefaults(type, value as Message) : null;
    return value ?? { string: "", bytes: new Uint8Array(), int32: 0, int64: 0 }[type];
  };
  return Object.fromEntries(
    Object.entries(fields).map(([name, [, type, repeated]]) => [
      name,
      repeated
        ? ((message[name] ?? []) as unknown[]).map((item) => complete(type, item))
        : complete(type, message[name]),
    ]),
  );
}

class Reader {
  private position = 0;
  private readonly bytes: Uint8Array;

  constructor(bytes: Uint8Array) {
    this.bytes = bytes;
  }

  get done(): boolean {
    return this.position >= this.bytes.length;
  }

  value(wireType: number): bigint | Uint8Array {
    if (wireType === VARINT) return this.varint();
    if (wireType === LENGTH_DELIMITED) return this.take(Number(this.varint()));
    if (wireType === FIXED_64) return this.take(8);
    if (wireType === FIXED_32) return this.take(4);
    throw new Error(`unknown wire type ${wireType}`);
  }

  varint(): bigint {
    let result = 0n;
    for (let shift = 0n; shift < 70n; shift += 7n) {
      const [byte = 0] = this.take(1);
      result |= BigInt(byte & 127) << shift;
      if (byte < 128) return result;
    }
    throw new Error("number too long");
  }

  private take(length: number): Uint8Array {
    const start = this.position;
    this.position += length;
    if (this.position > this.bytes.length) throw new Error("message ends early");
    return this.bytes.subarray(start, this.position);
  }
}
