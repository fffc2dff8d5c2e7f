import { settings } from "@/platform/settings";
import type { ClientMessage, ClientMessageType, ServerMessage, ServerMessageType } from "@/platform/socket/frames";
import { currentUserId, store } from "@/store";
import { emit } from "../events";
import { message as note } from "../feedback";
import { shownNotices } from "../push/notices";
import { renewTokens, risksSession } from "../request/authorized";
import { SocketClient, type SocketMessage, SocketState } from "./SocketClient";
import { setServerClock } from "./serverClock";
import { handleServerPush } from "./serverPush";

const HEARTBEAT_PAUSE = 60_000;
const ANSWER_TIMEOUT = 20_000;
const RESCUE_DELAY = 1000;
/** On the news of a restored line whatever is live is asked for anew: told at every flap, no slow answer would count. */
const TOLD_AGAIN_AFTER = 10_000;

type Heard = { [Type in ServerMessageType]: [type: Type, message: ServerMessage<Type>] }[ServerMessageType];
type Listener = (...heard: Heard) => void;
type Timer = ReturnType<typeof setTimeout> | undefined;

const listeners = new Set<Listener>();
let client: SocketClient | undefined;
let lastServerTime: number | null = null;
let beatSentAt = 0;
let refusalShown = false;
let isLost = false;
/** The app has not been told yet that the line is back. */
let isNews = false;
/** The socket is open, but its login still waits for new tokens: the server would drop whatever it hears before. */
let isMute = false;
/** Runs after the app was told. */
let toldTimer: Timer;
/** The heartbeat chain waits for one thing at a time: the end of its pause, or the server's answer. */
let heartbeatTimer: Timer;
/** Stays set after it has run, until the socket opens. */
let rescueTimer: Timer;

function stopHeartbeat(): void {
  clearTimeout(heartbeatTimer);
}

function stopRescue(): void {
  clearTimeout(rescueTimer);
  rescueTimer = undefined;
}

/** Neither a half-open connection nor a handshake that hangs closes by itself: silence is the only sign of them. */
function awaitAnswer(): void {
  stopHeartbeat();
  heartbeatTimer = setTimeout(() => client?.abandon(), ANSWER_TIMEOUT);
}

function connect(): void {
  client?.connect();
  awaitAnswer();
}

function ask<Type extends "S10001" | "S10003">(type: Type, message: ClientMessage<Type>): void {
  awaitAnswer();
  send(type, message);
}

/** Tokens that are due are renewed first: there is a line now, and the server may take only the newest `token`. */
async function logIn(): Promise<void> {
  stopRescue();
  // Else a socket that was slow to open would be given up during the renewal.
  awaitAnswer();
  isMute = risksSession();
  if (isMute && (await renewTokens("app"))) return;
  isMute = false;
  const { user_id, token } = store.getState().userInfo;
  ask("S10003", { userId: user_id, token, fromType: 0 });
}

function beat(): void {
  beatSentAt = Date.now();
  ask("S10001", { id: currentUserId(), fromType: 0 });
}

function onHeartbeatAnswer(serverTime: number): void {
  lastServerTime = serverTime;
  setServerClock(serverTime, beatSentAt);
  stopHeartbeat();
  heartbeatTimer = setTimeout(beat, HEARTBEAT_PAUSE);
}

function onLoginAccepted(): void {
  beat();
  isLost = refusalShown = false;
  tellRestored();
}

function tellRestored(): void {
  if (!isNews || isLost || toldTimer !== undefined) return;
  isNews = false;
  toldTimer = setTimeout(() => {
    toldTimer = undefined;
    tellRestored();
  }, TOLD_AGAIN_AFTER);
  emit("connectionRestored");
}

function onLoginRefused(): void {
  stopHeartbeat();
  if (!refusalShown) note("推送服务连接失败");
  refusalShown = true;
}

function onClose(): void {
  isLost = isNews = true;
  stopHeartbeat();
  rescue();
}

function dispatch({ messageType, message }: SocketMessage): void {
  if (!messageType) return;
  if (messageType === "S10001") onHeartbeatAnswer(message.serverTime);
  if (messageType === "S10003") (message.status === 1 ? onLoginAccepted : onLoginRefused)();
  if (messageType === "S20004") handleServerPush(message);
  for (const listener of [...listeners]) listener(...([messageType, message] as Heard));
}

/** Opens the socket of the signed-in user, unless there is one. */
function setup(): void {
  if (client) return;
  client = new SocketClient(settings.socket);
  client.addListener("onopen", logIn);
  client.addListener("onmessage", dispatch);
  client.addListener("onerror", stopHeartbeat);
  client.addListener("onclose", onClose);
  connect();
}

/** Closes the socket and forgets its listeners, its timers and the notices that it brought. */
function release(): void {
  if (!client) return;
  client.close();
  client = undefined;
  isLost = isNews = refusalShown = false;
  clearTimeout(toldTimer);
  toldTimer = undefined;
  listeners.clear();
  shownNotices.set([]);
  stopHeartbeat();
  stopRescue();
}

function reconnect(): void {
  if (client?.getState() === SocketState.CLOSED) connect();
}

/** Connects again a second from now. */
function rescue(): void {
  clearTimeout(rescueTimer);
  rescueTimer = setTimeout(reconnect, RESCUE_DELAY);
}

const isRescuing = () => rescueTimer !== undefined;

/**
 * For the return to the foreground: the socket may have closed unheard while the app slept. With `anew` it makes room for
 * a new one in any case, whose login has whatever is shown asked for again.
 */
function comeBack(anew: boolean): void {
  if (anew) client?.abandon();
  else if (client?.getState() === SocketState.CLOSED && !isRescuing()) rescue();
}

/** Whether the socket took the message. */
function send<Type extends ClientMessageType>(type: Type, message: ClientMessage<Type>): boolean {
  return !isMute && (client?.send(type, message) ?? false);
}

/** Reports every message of the server until the returned function is called or the socket is released. */
function addListener(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** The one socket of the signed-in user: it logs in, keeps itself alive and comes back after a loss. */
export const SocketServices = {
  setup,
  release,
  reconnect,
  rescue,
  comeBack,
  isRescuing,
  send,
  addListener,
  isEmpty: () => !client,
  /** One of `SocketState`; null without a socket. */
  getState: () => client?.getState() ?? null,
  /** The server's clock at its latest heartbeat answer, in epoch seconds. */
  getLastServerTime: () => lastServerTime,
};
