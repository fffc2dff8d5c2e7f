import { message as note, observable, SocketClient, type SocketMessage, SocketState } from "@/common";
import { settings } from "@/platform/settings";
import type { RoomUserInfo } from "@/records";
import { store } from "@/store";

const HEARTBEAT = 60_000;
const NOTICE_STAYS = 3000;
const DANMU = 0;
const JOINED = 1;

/** Something that was said in the room, or has happened there. */
interface RoomMessage {
  /** Its place in the history. */
  n: number;
  nickName: string;
  content: string;
}

/** One visit to a live room, on a socket of its own. */
export class RoomConnection {
  readonly owner = observable<RoomUserInfo | undefined>(undefined);
  readonly watchers = observable<RoomUserInfo[]>([]);
  readonly history = observable<RoomMessage[]>([]);
  /** The last two who have just come in. */
  readonly comers = observable<RoomMessage[]>([]);

  private readonly user = store.getState().userInfo;
  private readonly client = new SocketClient(settings.socket);
  private noticeTimer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    private readonly roomId: string,
    private readonly onDanmu: (text: string) => void,
  ) {}

  /** Also after a loss: the old socket is given up, since a half-open one looks alive. */
  enter(): void {
    this.client.addListener("onopen", () => {
      // The token may be newer than the visit: the server may take only the newest.
      const { user_id: userId, token } = store.getState().userInfo;
      this.client.send("S10003", { userId, token });
      this.client.startBeatting(HEARTBEAT, userId);
    });
    this.client.addListener("onmessage", (frame) => this.receive(frame));
    this.client.connect();
  }

  /** It shows only when the server relays it. `videoTime` is its second in the recording. False when it is not sent. */
  sendDanmu(content: string, videoTime: number): boolean {
    if (this.client.send("S10008", { ...this.userInRoom(), content, videoTime })) return true;
    note("弹幕发送失败");
    if (this.client.getState() === SocketState.CLOSED) this.enter();
    return false;
  }

  leave(): void {
    this.client.send("S10005", this.userInRoom());
    this.client.close();
    clearTimeout(this.noticeTimer);
  }

  private userInRoom() {
    return { userId: this.user.user_id, roomId: this.roomId };
  }

  private receive({ messageType, message }: SocketMessage): void {
    switch (messageType) {
      case "S10003":
        if (message.status === 1) this.client.send("S10004", this.userInRoom());
        else note("socket login failed");
        break;
      case "S10004":
        if (message.status !== 1) note("房间不存在");
        else if (message.roomOwner) this.owner.set(message.roomOwner);
        break;
      case "S10006":
        this.hear(message.type, message.nickName, message.content);
        break;
      case "S10007":
        this.watchers.set(message.userInfoList);
        break;
      case "S10008":
        if (message.status === 0) note("弹幕发送失败");
    }
  }

  private hear(type: number, nickName: string, content: string): void {
    const heard = { n: this.history.get().length, nickName, content };
    this.history.set([...this.history.get(), heard]);
    if (type === DANMU) this.onDanmu(content);
    if (type !== JOINED) return;
    this.comers.set([...this.comers.get(), heard].slice(-2));
    clearTimeout(this.noticeTimer);
    this.noticeTimer = setTimeout(() => this.comers.set([]), NOTICE_STAYS);
  }
}
