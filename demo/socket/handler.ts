import type { Demo } from "../demo";
import type { Line } from ".";
import type { Frame } from "./frames";

export type Message = Frame["message"];

/** What it returns goes back to the sender under the same type. */
export type Handler = (demo: Demo, line: Line, message: Message) => Message | undefined;
