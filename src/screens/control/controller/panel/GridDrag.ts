import { clamp, heldFinger, observable } from "@/common";
import type { Point } from "../grid";

const EDGE_ZONE = 50;
const SCROLL_STEP = 30;
const TICK = 100;

/** A cell while it is lifted. */
export interface LiftedCell {
  /** The tile that it came from. */
  home(): number;
  /** Moves it so far from its place. */
  moveTo(offset: Point): void;
  /** Hears of the other tile that it was let go on. */
  onDrop(tile: number): void;
}

/** One finger that carries a cell over the scrolling grid. The finger's places are points of the screen. */
export class GridDrag {
  readonly lifted = observable<LiftedCell | undefined>(undefined);
  readonly carrier = heldFinger();
  /** The tile under the finger, or -1. */
  readonly hovered = observable(-1);

  /** The grid's window on the screen, the height of what scrolls in it, and which tile lies at a point of that. */
  area = { x: 0, y: 0, height: 0 };
  contentHeight = 0;
  tileAt = (_point: Point) => -1;

  private offset = 0;
  /** Where the finger took hold, with the offset of that moment added. */
  private grip: Point = { x: 0, y: 0 };
  private finger: Point = { x: 0, y: 0 };
  private scrolling?: { direction: number; timer: ReturnType<typeof setInterval> };

  constructor(private readonly scrollTo: (offset: number) => void) {}

  /** The grid reports its own steps late: while it is being driven, the offset here is the newer one. */
  scrolled(offset: number): void {
    if (!this.scrolling) this.offset = offset;
  }

  isActive(): boolean {
    return this.lifted.get() !== undefined;
  }

  lift(cell: LiftedCell, finger: Point): void {
    this.putDown();
    this.takeHold(finger);
    this.lifted.set(cell);
  }

  /** A cell that was lifted and not moved waits: a new touch on it carries it on, one beside it puts it down. */
  touchAgain(finger: Point): void {
    if (!this.isActive()) return;
    if (this.tileUnder(finger) === this.lifted.get()?.home()) this.takeHold(finger);
    else this.putDown();
  }

  move(finger: Point): void {
    if (!this.isActive()) return;
    this.finger = finger;
    this.follow();
    const y = finger.y - this.area.y;
    this.scrollTowards(y < EDGE_ZONE ? -1 : y > this.area.height - EDGE_ZONE ? 1 : 0);
  }

  release(finger: Point): void {
    const cell = this.lifted.get();
    const tile = this.tileUnder(finger);
    this.putDown();
    if (cell && tile >= 0 && tile !== cell.home()) cell.onDrop(tile);
  }

  /** Ends the drag without a drop. */
  putDown(): void {
    this.scrollTowards(0);
    this.lifted.get()?.moveTo({ x: 0, y: 0 });
    this.lifted.set(undefined);
    this.hovered.set(-1);
  }

  private takeHold({ x, y }: Point): void {
    this.grip = { x, y: y + this.offset };
  }

  /** Tiles that have scrolled out of the window are under no finger. */
  private tileUnder(finger: Point): number {
    const [x, y] = [finger.x - this.area.x, finger.y - this.area.y];
    return y < 0 || y > this.area.height ? -1 : this.tileAt({ x, y: y + this.offset });
  }

  private follow(): void {
    const { finger, grip } = this;
    this.lifted.get()?.moveTo({ x: finger.x - grip.x, y: finger.y + this.offset - grip.y });
    this.hovered.set(this.tileUnder(finger));
  }

  /** Scrolls ever faster, up for -1 and down for 1, until it is told 0. */
  private scrollTowards(direction: number): void {
    if (direction === (this.scrolling?.direction ?? 0)) return;
    clearInterval(this.scrolling?.timer);
    let ticks = 0;
    const step = () => {
      const wanted = this.offset + direction * SCROLL_STEP * ++ticks;
      this.offset = clamp(wanted, 0, this.contentHeight - this.area.height);
      this.scrollTo(this.offset);
      this.follow();
    };
    this.scrolling = direction === 0 ? undefined : { direction, timer: setInterval(step, TICK) };
  }
}
