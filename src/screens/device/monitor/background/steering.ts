/** Where a finger or the mouse is on the screen. */
export interface Point {
  pageX: number;
  pageY: number;
}

/** How a background follows the fingers that lie on it. */
export interface Steering {
  onTouchStart(finger: Point): void;
  onTouchMove(fingers: readonly [Point, ...Point[]]): void;
  onTouchEnd(): void;
}

const DEGREES_PER_POINT = 0.24;
const ZOOM_PER_POINT = 8 / 75;

/** Turns touches into calls of the panorama viewer. Each call carries the whole way since its gesture began. */
export function panoramaSteering(call: (name: string, ...values: number[]) => void): Steering {
  let start: Point | undefined;
  let startSpread: number | undefined;

  return {
    onTouchStart({ pageX, pageY }) {
      start = { pageX, pageY };
      startSpread = undefined;
      call("beginDrag");
    },
    onTouchMove([first, second]) {
      if (!start) return;
      if (!second) {
        startSpread = undefined;
        call(
          "lookAt",
          DEGREES_PER_POINT * (start.pageX - first.pageX),
          DEGREES_PER_POINT * (start.pageY - first.pageY),
        );
        return;
      }
      const spread = Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY);
      if (startSpread === undefined) startSpread = spread;
      else call("zoomto", Math.floor(ZOOM_PER_POINT * (startSpread - spread)));
    },
    onTouchEnd: () => call("dragEnd"),
  };
}

/** How far a photo can be pulled beyond its ends. */
const OVERPULL = 50;

interface PhotoMotion {
  jumpTo(offset: number): void;
  springTo(offset: number): void;
}

/** Slides a photo that is `surplus` wider than the screen. It starts in the middle; offset 0 shows its left end. */
export function photoSteering(surplus: number, { jumpTo, springTo }: PhotoMotion): Steering {
  const within = (wanted: number, slack: number) => Math.min(slack, Math.max(-surplus - slack, wanted));
  let offset = -surplus / 2;
  let grip = 0;

  return {
    onTouchStart({ pageX }) {
      grip = pageX - offset;
    },
    onTouchMove([{ pageX }]) {
      offset = within(pageX - grip, OVERPULL);
      jumpTo(offset);
    },
    onTouchEnd() {
      if (offset === within(offset, 0)) return;
      offset = within(offset, 0);
      springTo(offset);
    },
  };
}
