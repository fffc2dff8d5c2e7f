// The native half of React Native's renderer: it keeps the tree of views, lays it out and sends it events.
import type { Node } from "yoga-layout";
import { applyStyle, type Loose, newBox, textSize } from "./layout";

export const WINDOW = { width: 360, height: 800 };

/** One native view, for as long as it lives. */
export interface View {
  tag: number;
  type: string;
  fiber: Loose;
  props: Record<string, Loose>;
  children: View[];
  parent?: View;
  box?: Node;
  /** The last frame that the script was told. */
  told?: string;
}

/** The renderer never changes what it has handed over: it asks for a changed copy. */
interface Copy {
  view: View;
  props: View["props"];
  children: Copy[];
}

const TEXTS = /^(RCTText|RCTVirtualText|RCTSelectableText|AndroidTextInput|RCT\w+TextInputView)$/;

/** Styles for browsers that a phone does well without. */
const HARMLESS = ["visibility", "touchAction"];

export const within = (view: View): View[] => [view, ...view.children.flatMap(within)];
export const ancestry = (view?: View): View[] => (view ? [view, ...ancestry(view.parent)] : []);
export const textOf = (view: View): string => view.props.text ?? view.children.map(textOf).join("");

const shiftOf = ({ props }: View, axis: string): number =>
  [props.transform ?? []].flat().reduce((sum, step) => sum + (Number(step[axis]) || 0), 0);

/** Where a view stands in the window. Nothing is ever scrolled, turned or scaled. */
export function frameOf(view: View) {
  const line = ancestry(view).filter(({ box }) => box);
  const x = line.reduce((sum, at) => sum + Number(at.box?.getComputedLeft()) + shiftOf(at, "translateX"), 0);
  const y = line.reduce((sum, at) => sum + Number(at.box?.getComputedTop()) + shiftOf(at, "translateY"), 0);
  return { x, y, width: line[0]?.box?.getComputedWidth() ?? 0, height: line[0]?.box?.getComputedHeight() ?? 0 };
}

const isShown = ({ props }: View) => props.display !== "none" && props.activityState !== 0;

/** The view that a finger meets at this point. */
export function viewAt(view: View, left: number, top: number): View | undefined {
  const { pointerEvents, overflow } = view.props;
  if (!view.box || !isShown(view) || pointerEvents === "none") return undefined;
  const { x, y, width, height } = frameOf(view);
  const inside = left >= x && left < x + width && top >= y && top < y + height;
  const passesOn = pointerEvents !== "box-only" && (inside || (overflow ?? "visible") === "visible");
  const stacked = passesOn ? [...view.children].sort((a, b) => (a.props.zIndex ?? 0) - (b.props.zIndex ?? 0)) : [];
  for (const child of stacked.reverse()) {
    const met = viewAt(child, left, top);
    if (met) return met;
  }
  return inside && pointerEvents !== "box-none" ? view : undefined;
}

/** The components around a view, innermost first. */
export function placeOf({ fiber }: View) {
  const names: string[] = [];
  for (let at = fiber; at && names.length < 4; at = at.return) if (at.type?.name) names.push(at.type.name);
  return names.join(" < ");
}

/**
 * The texts that have lost their width, or that an edge cuts through: that of the window or of a box that clips.
 * What stands wholly beyond an edge is a page that waits there. `from` and `to` are the edges as the parent counts.
 */
export function crampedTexts(view: View, from = 0, to = WINDOW.width): string[] {
  if (!view.box || !isShown(view) || from >= to) return [];
  const { left, width } = view.box.getComputedLayout();
  const [start, end] = [from - left, to - left];
  if (view.type === "RCTText") {
    const isCut = [start, end].some((edge) => edge > 1 && edge < width - 1);
    return textOf(view).trim() && (width < 1 || isCut) ? [`"${textOf(view)}" lacks room in ${placeOf(view)}`] : [];
  }
  const { overflow = "visible" } = view.props;
  const scrollsSideways =
    overflow === "scroll" && view.children.some(({ box }) => Number(box?.getComputedWidth()) > width);
  if (scrollsSideways) return [];
  const clips = overflow !== "visible";
  return view.children.flatMap((child) =>
    crampedTexts(child, clips ? Math.max(start, 0) : start, clips ? Math.min(end, width) : end),
  );
}

interface Surroundings {
  complain(fault: string): void;
  adopt(data: object): object;
  soon(callback: () => void): void;
  onMount(view: View): void;
}

export function createViews({ complain, adopt, soon, onMount }: Surroundings) {
  const root: View = { tag: 1, type: "Root", fiber: null, props: {}, children: [], box: newBox() };
  const shown = new WeakMap<View, Copy>();
  let dispatch: (fiber: Loose, type: string, event: object) => void;
  let lastChange = Date.now();

  const emit = (view: View, type: string, event = {}) =>
    dispatch(view.fiber, type, adopt({ target: view.tag, ...event }));
  const isMounted = (view: View) => ancestry(view).at(-1) === root;

  function mount(copy: Copy, inText: boolean) {
    const { view, props } = copy;
    const before = shown.get(view);
    if (before === copy) return;
    shown.set(view, copy);
    const children = copy.children.map((child) => child.view);
    const isText = TEXTS.test(view.type);
    const sameChildren = String(children.map(({ tag }) => tag)) === String(view.children.map(({ tag }) => tag));
    if (!sameChildren) {
      for (const child of view.children) if (child.box) view.box?.removeChild(child.box);
      for (const child of view.children) child.parent = undefined;
    }
    Object.assign(view, { props, children });
    if (view.type === "RCTRawText") {
      if (!inText) complain(`the text "${props.text}" stands outside <Text> in ${placeOf(view)}`);
    } else if (!inText && view !== root) {
      view.box ??= newBox();
      if (props !== before?.props)
        for (const style of applyStyle(view.box, props)) complain(`a phone ignores ${style} in ${placeOf(view)}`);
      if (isText) {
        if (!before) view.box.setMeasureFunc((room) => textSize(textOf(view), view.props, room));
        view.box.markDirty();
      }
    }
    if (props !== before?.props) checkStyles(view);
    for (const child of copy.children) {
      child.view.parent = view;
      mount(child, inText || isText);
      if (!sameChildren && child.view.box) view.box?.insertChild(child.view.box, view.box.getChildCount());
    }
    if (!before) soon(() => onMount(view));
  }

  /** The renderer silently drops the styles that only browsers know. */
  function checkStyles(view: View) {
    const known = view.fiber?.stateNode?.canonical?.viewConfig.validAttributes.style;
    if (!known) return;
    const styles = Object.assign({}, ...[view.fiber.stateNode.canonical.currentProps.style].flat(9));
    for (const [style, value] of Object.entries(styles)) {
      const unreadColor = /color$/i.test(style) && view.props[style] == null;
      if (value != null && !HARMLESS.includes(style) && (!known[style] || unreadColor))
        complain(`a phone ignores ${style}: ${value} in ${placeOf(view)}`);
    }
  }

  function tellLayouts(view: View) {
    if (!view.box?.hasNewLayout()) return;
    view.box.markLayoutSeen();
    const { left: x, top: y, width, height } = view.box.getComputedLayout();
    if (view.props.onLayout && view.told !== String([x, y, width, height])) {
      view.told = String([x, y, width, height]);
      soon(() => emit(view, "topLayout", { layout: { x, y, width, height } }));
    }
    view.children.forEach(tellLayouts);
  }

  // Libraries know a native object by its claiming to have every property.
  const native = (copy: Copy) => new Proxy(copy, { has: () => true });
  const copyOf = ({ view, props }: Copy, children: Copy[], changes?: object) =>
    native({ view, children, props: changes ? { ...props, ...changes } : props });
  const sides = (view: View) => Object.values(frameOf(view));
  const measuring = {
    measure({ view }: Copy, answer: Loose) {
      const { x, y, width, height } = frameOf(view);
      answer(view.box?.getComputedLeft(), view.box?.getComputedTop(), width, height, x, y);
    },
    measureInWindow: ({ view }: Copy, answer: Loose) => answer(...sides(view)),
    measureLayout({ view }: Copy, other: Copy, _onFail: Loose, answer: Loose) {
      const [own, base] = [frameOf(view), frameOf(other.view)];
      answer(own.x - base.x, own.y - base.y, own.width, own.height);
    },
    getBoundingClientRect: ({ view }: Copy) => sides(view),
    setNativeProps() {},
  };

  return {
    root,
    emit,
    isMounted,
    quietFor: () => Date.now() - lastChange,
    dom: {
      ...measuring,
      linkRootNode: () => ({ view: root }),
      isConnected: ({ view }: Copy) => isMounted(view),
      getParentNode: ({ view }: Copy) => view.parent?.fiber,
      getChildNodes: ({ view }: Copy) => view.children.map(({ fiber }) => fiber),
    },
    manager: {
      ...measuring,
      createNode: (tag: number, type: string, _root: number, props: object, fiber: Loose) =>
        native({ view: { tag, type, fiber, props: {}, children: [] }, props: props ?? {}, children: [] }),
      cloneNodeWithNewProps: (copy: Copy, props: object) => copyOf(copy, [...copy.children], props),
      cloneNodeWithNewChildren: (copy: Copy) => copyOf(copy, []),
      cloneNodeWithNewChildrenAndProps: (copy: Copy, props: object) => copyOf(copy, [], props),
      appendChild: (parent: Copy, child: Copy) => parent.children.push(child),
      createChildSet: (): Copy[] => [],
      appendChildToSet: (set: Copy[], child: Copy) => set.push(child),
      completeRoot(_root: number, children: Copy[]) {
        mount({ view: root, props: root.props, children }, false);
        root.box?.calculateLayout(WINDOW.width, WINDOW.height);
        tellLayouts(root);
        lastChange = Date.now();
      },
      registerEventHandler(handler: typeof dispatch) {
        dispatch = handler;
      },
      findShadowNodeByTag_DEPRECATED: (tag: number) => shown.get(within(root).find((view) => view.tag === tag) ?? root),
      dispatchCommand() {},
      sendAccessibilityEvent() {},
      setIsJSResponder() {},
      configureNextLayoutAnimation() {},
    },
  };
}
