import { observable } from "@/common";
import type { DanmuRecord } from "@/records";

const DANMU_TICK = 1000;
const BAR_STAYS = 2000;

/** After a seek a player may report its former place a few times. */
const LATE_REPORTS = 4;
const SEEK_TOLERANCE = 2;

interface Stage {
  seek(seconds: number): void;
  showDanmu(text: string): void;
  /** Only in landscape does the control bar give way to the picture. */
  barMayHide(): boolean;
}

/** The playing of one recording: where it stands, whether its controls show, and which comments are due. */
export class Playback {
  readonly playing = observable(false);
  readonly barShown = observable(true);
  /** In seconds. Only the control bar follows these two, so that progress renders nothing else again. */
  readonly duration = observable(0);
  readonly shownTime = observable(0);

  private time = 0;
  private ended = false;
  private dragging = false;
  private doubtedReports = 0;
  private danmu: readonly DanmuRecord[] = [];
  private nextDanmu = 0;
  private tick: ReturnType<typeof setInterval> | undefined;
  private hiding: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly stage: Stage) {}

  /** The comments, earliest first. Those whose moment has passed by now are left out. */
  setDanmu(danmu: readonly DanmuRecord[]): void {
    this.danmu = danmu;
    this.skipDanmuBefore(this.time);
  }

  play = (): void => {
    if (this.ended) this.seek(0);
    this.playing.set(true);
    this.tick ??= setInterval(() => this.feedDanmu(), DANMU_TICK);
    this.keepBar();
  };

  pause = (): void => {
    this.playing.set(false);
    this.barShown.set(true);
    this.stopTick();
  };

  switchPlayStatus = (): void => (this.playing.get() ? this.pause() : this.play());

  onLoad = (duration: number): void => this.duration.set(Number.isFinite(duration) ? duration : 0);

  onProgress = (time: number): void => {
    if (this.doubtedReports-- > 0 && Math.abs(time - this.time) > SEEK_TOLERANCE) return;
    this.doubtedReports = 0;
    this.time = time;
    if (this.playing.get() && !this.dragging) this.shownTime.set(time);
  };

  onPlayEnd = (): void => {
    this.ended = true;
    this.pause();
  };

  onSeeking = (time: number): void => {
    this.dragging = true;
    this.shownTime.set(time);
    this.keepBar();
  };

  onSeekEnd = (time: number): void => {
    this.dragging = false;
    this.seek(time);
  };

  showBar = (): void => {
    this.barShown.set(true);
    this.keepBar();
  };

  /** The user is busy with the bar: its time starts anew. */
  keepBar = (): void => {
    clearTimeout(this.hiding);
    this.hiding = setTimeout(() => this.stage.barMayHide() && this.barShown.set(false), BAR_STAYS);
  };

  stop = (): void => {
    this.stopTick();
    clearTimeout(this.hiding);
  };

  private seek(time: number): void {
    this.ended = false;
    this.time = time;
    this.doubtedReports = LATE_REPORTS;
    this.shownTime.set(time);
    this.skipDanmuBefore(time);
    this.stage.seek(time);
  }

  private skipDanmuBefore(time: number): void {
    const next = this.danmu.findIndex(({ video_time }) => video_time >= time);
    this.nextDanmu = next < 0 ? this.danmu.length : next;
  }

  private feedDanmu(): void {
    for (const { video_time, content } of this.danmu.slice(this.nextDanmu)) {
      if (video_time > this.time) return;
      this.nextDanmu += 1;
      if (content) this.stage.showDanmu(content);
    }
  }

  private stopTick(): void {
    clearInterval(this.tick);
    this.tick = undefined;
  }
}
