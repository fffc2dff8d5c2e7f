/** Moving boxes would cost a scrolling list frames, so they are moved when it rests. */
const REST = 400;

const places = new WeakMap<Element, number>();
const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();

/** Brings a list's box to its place among the others: keyboard and screen reader go by the document's order. */
export function placeInDocument(box: unknown, place: number): void {
  if (!(box instanceof Element) || !box.parentElement) return;
  const list = box.parentElement;
  places.set(box, place);
  clearTimeout(timers.get(list));
  timers.set(
    list,
    setTimeout(() => arrange([...list.children]), REST),
  );
}

function arrange(boxes: Element[]) {
  const placeOf = (box: Element) => places.get(box) ?? 0;
  boxes.sort((a, b) => placeOf(a) - placeOf(b));
  // A box that is moved loses the focus, so the others are put around the one that has it. Without one it is the middle
  // one that stays: a list that was scrolled a little then moves no more boxes than it has handed on.
  const still = boxes.find((box) => box.contains(document.activeElement)) ?? boxes[Math.floor(boxes.length / 2)];
  if (!still) return;

  const place = boxes.indexOf(still);
  let next = still;
  for (const box of boxes.slice(0, place).reverse()) {
    if (box.nextSibling !== next) next.before(box);
    next = box;
  }
  let last = still;
  for (const box of boxes.slice(place + 1)) {
    if (last.nextSibling !== box) last.after(box);
    last = box;
  }
}
