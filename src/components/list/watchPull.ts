import { clamp } from "@/common/utils/numbers";

const SLACK = 6;
const RESISTANCE = 0.5;
const LONGEST_PULL = 90;

interface PullListener {
  onMove(distance: number): void;
  onRelease(distance: number): void;
}

type Point = { clientX: number; clientY: number };

/** Browser only: follows downward drags of finger or mouse that begin while all inside the box stands at its top. */
export function watchPull(box: HTMLElement, listener: PullListener): () => void {
  let start: Point | undefined;
  let distance = 0;

  const standsAtTop = (element: Element | null): boolean =>
    !element || element === box || (element.scrollTop <= 0 && standsAtTop(element.parentElement));

  const begin = (point: Point | undefined, { target }: Event) => {
    const isText = target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;
    start = !isText && standsAtTop(target as Element) ? point : undefined;
  };

  const move = (point: Point | undefined, event: Event) => {
    if (!start || !point) return;
    const down = point.clientY - start.clientY;
    if (distance === 0) {
      const sideways = Math.abs(point.clientX - start.clientX);
      if (Math.max(Math.abs(down), sideways) < SLACK) return;
      // Upwards is an ordinary scroll; sideways belongs to a swiped row or a pager.
      if (down < sideways) return end();
    }
    if (event.cancelable) event.preventDefault();
    distance = clamp(down * RESISTANCE, 1, LONGEST_PULL);
    listener.onMove(distance);
  };

  const end = () => {
    if (distance > 0) listener.onRelease(distance);
    start = undefined;
    distance = 0;
  };

  const watching = new AbortController();
  const options = { passive: false, signal: watching.signal };
  box.addEventListener("touchstart", (event) => begin(event.touches[0], event), options);
  box.addEventListener("touchmove", (event) => move(event.touches[0], event), options);
  box.addEventListener("touchend", end, options);
  box.addEventListener("touchcancel", end, options);
  box.addEventListener("mousedown", (event) => begin(event.button === 0 ? event : undefined, event), options);
  window.addEventListener("mousemove", (event) => move(event, event), options);
  window.addEventListener("mouseup", end, options);
  return () => watching.abort();
}
