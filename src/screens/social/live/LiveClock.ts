import { observable } from "@/common";
import type { LiveRoomRecord } from "@/records";
import { minutesAndSeconds } from "../times";

const COUNTDOWNS = {
  awake: { title: "唤醒倒计时", atZero: "设备正在唤醒" },
  play: { title: "结束倒计时", atZero: "结束倒计时 00:00" },
};

/** The time line of a live: its countdowns, and the second that a comment belongs to. */
export class LiveClock {
  readonly label = observable("");
  /** The stream has been ready once. */
  readonly playing = observable(false);

  /** In epoch milliseconds, as `baseTime` is; NaN while unknown, which fails every comparison. */
  private startTime: number;
  private baseTime = Number.NaN;
  private ticking: ReturnType<typeof setInterval> | undefined;

  constructor(private readonly room: LiveRoomRecord) {
    this.startTime = room.start_time ?? Number.NaN;
  }

  /** Counts down to the start while the device is waking up. */
  open(): void {
    if (this.room.status === 0 && !this.playing.get()) this.count((this.startTime - Date.now()) / 1000, "awake");
  }

  /** The device has announced when it really began. */
  setStart(startTime: number): void {
    this.startTime = startTime;
  }

  onReadyToPlay = (): void => {
    if (this.playing.get()) return;
    this.playing.set(true);
    const now = Date.now();
    const duration = (this.room.live_time_duration || 0) * 60;
    const isOver = now - this.startTime >= duration * 1000;
    this.baseTime = isOver ? now : Math.min(this.startTime, now);
    if (!isOver) this.count(duration - (now - this.baseTime) / 1000, "play");
  };

  /** Whole seconds since the beginning; 0 before the stream has been ready. */
  videoTime(): number {
    return Math.floor((Date.now() - this.baseTime) / 1000) || 0;
  }

  end(): void {
    this.stop();
    this.label.set("直播结束");
  }

  stop(): void {
    clearInterval(this.ticking);
  }

  private count(seconds: number, kind: keyof typeof COUNTDOWNS): void {
    if (!(seconds >= 1)) return;
    const { title, atZero } = COUNTDOWNS[kind];
    const began = Date.now();
    this.stop();
    this.ticking = setInterval(() => {
      // By the clock, not by counting ticks: none come while the app is in the background.
      const left = Math.floor(seconds) - Math.round((Date.now() - began) / 1000);
      this.label.set(left > 0 ? `${title} ${minutesAndSeconds(left)}` : atZero);
      if (left <= 0) this.stop();
    }, 1000);
  }
}
