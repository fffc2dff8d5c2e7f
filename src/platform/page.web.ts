// Makes the browser's page behave like a phone's screen. The entry imports this before anything else.
import { Dimensions } from "react-native";
import { TURNED_PHONE } from "./orientation.web";

const WIDEST_PHONE = 500;
const FRAME_WIDTH = 390;
const DRAG_DISTANCE = 8;

/** A wide window shows a phone-wide frame, and whoever asks for the window's size, libraries too, gets the frame's. */
function framePage() {
  const measure = Dimensions.get.bind(Dimensions);
  const real = measure("window").width;
  // A phone that lies on its side: its own width, so that the frame fits once it stands.
  const upright = Math.min(screen.width, screen.height);
  const width = [real, upright].find((side) => side <= WIDEST_PHONE) ?? FRAME_WIDTH;
  Dimensions.get = (of) => ({ ...measure(of), width, height: measure("window").height });

  const style = document.createElement("style");
  style.textContent = `
    #root { width: ${width}px; margin: 0 auto; position: relative; overflow: clip; box-shadow: 0 0 40px #0002 }
    [data-orientation="landscape"] #root { width: 100% }
    @media ${TURNED_PHONE} { [data-orientation="any"] #root { width: 100% } }`;
  document.head.append(style);

  // A phone that is folded, or shows two apps, may be narrower than the frame. Its browser zooms the page out to show the
  // whole width, and the height of the styles then ends above the screen's.
  window.addEventListener("resize", () => {
    const zoomedOut = innerWidth > document.documentElement.clientWidth;
    document.body.style.height = zoomedOut ? `${innerHeight}px` : "";
  });
}

/** A mouse drag that ends on the element it began on also sends a click: swiping a row would press it. */
function dropClicksAfterDrags() {
  let start: MouseEvent | undefined;
  const remember = (event: MouseEvent) => {
    start = event;
  };
  const filter = (event: MouseEvent) => {
    const distance = start ? Math.hypot(event.clientX - start.clientX, event.clientY - start.clientY) : 0;
    if (event.detail > 0 && distance > DRAG_DISTANCE) event.stopPropagation();
    start = undefined;
  };
  window.addEventListener("mousedown", remember, true);
  window.addEventListener("click", filter, true);
}

function scrollsSideways(element: Element): boolean {
  return element.scrollWidth > element.clientWidth && getComputedStyle(element).overflowX === "auto";
}

/** A row that scrolls sideways shows no scroll bar and takes no wheel: the mouse drags it, as a finger would. */
function dragRowsByMouse() {
  window.addEventListener("mousedown", (press) => {
    const row = press.composedPath().find((node) => node instanceof HTMLDivElement && scrollsSideways(node));
    if (press.button !== 0 || !(row instanceof Element)) return;
    const origin = row.scrollLeft + press.clientX;
    const dragging = new AbortController();
    const options = { signal: dragging.signal };
    const follow = ({ clientX }: MouseEvent) => {
      row.scrollLeft = origin - clientX;
    };
    window.addEventListener("mousemove", follow, options);
    window.addEventListener("selectstart", (event) => event.preventDefault(), options);
    window.addEventListener("mouseup", () => dragging.abort(), options);
  });
}

framePage();
dragRowsByMouse();
dropClicksAfterDrags();
