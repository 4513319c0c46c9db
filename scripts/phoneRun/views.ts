/*
 * Keeps a tree of plain objects where a phone would keep real views. The renderer builds nodes
 * through `uiManager`, hands over each finished tree with `completeRoot` and registers the
 * function that takes events. Views new to the tree then tell their layout on a later turn, while
 * `press` and `type` look up a node in the current tree and send events through that same
 * function. Until one is registered, events go nowhere.
 */
import { setTimeout as pause } from 'node:timers/promises';

/** How large every view is said to be: lists and pages draw as much as fits in there. */
export const screen = { width: 390, height: 844 };

interface View {
  name: string;
  props: Record<string, unknown>;
  children: View[];
  handle: object;
}
type Dispatch = (handle: object, event: string, body: object) => void;

/** The native half of React's renderer: keeps the tree of views and lets a caller read and press what stands there. */
export class Views {
  #children: View[] = [];
  #dispatch: Dispatch = () => {};
  readonly #created: (kind: string) => void;
  readonly #kinds = new Set<string>();
  /**
   * Holds handles, not views: a redrawn view is a clone with the same handle and doesn't tell its
   * layout again.
   */
  readonly #shown = new WeakSet<object>();

  constructor(created: (kind: string) => void) {
    this.#created = created;
  }

  readonly uiManager = {
    createNode: (
      _tag: number,
      name: string,
      _root: number,
      props: View['props'] | null,
      handle: object,
    ): View => {
      if (!this.#kinds.has(name)) this.#created(name);
      this.#kinds.add(name);
      return { name, props: props ?? {}, children: [], handle };
    },
    // The array is copied too, since `appendChild` changes it in place: otherwise a child added to
    // the clone would also turn up in the view it came from.
    cloneNode: (view: View) => ({ ...view, children: [...view.children] }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({ ...view, children: [...children] }),
    cloneNodeWithNewProps: (view: View, props: object) => ({
      ...view,
      props: { ...view.props, ...props },
      children: [...view.children],
    }),
    // Given two values, the second is the props and the clone has no children. Given three, the
    // children come before the props.
    cloneNodeWithNewChildrenAndProps: (view: View, children: View[] | object, props?: object) => ({
      ...view,
      props: { ...view.props, ...(props ?? children) },
      children: props ? [...(children as View[])] : [],
    }),
    createChildSet: (): View[] => [],
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot: (_root: number, children: View[]) => {
      this.#children = children;
      for (const view of this.#all()) this.#appear(view);
    },
    registerEventHandler: (dispatch: Dispatch) => void (this.#dispatch = dispatch),
    measure: (_view: View, done: (...box: number[]) => void) => done(0, 0, screen.width, screen.height, 0, 0),
    measureInWindow: (_view: View, done: (...box: number[]) => void) =>
      done(0, 0, screen.width, screen.height),
    setIsJSResponder() {},
    dispatchCommand() {},
    sendAccessibilityEvent() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268435456,
    unstable_getCurrentEventPriority: () => 32,
  };

  /**
   * Parents come before their children: for A holding B, followed by C, the order is A, B, C. The
   * searches with `findLast` rely on this to reach the innermost match.
   */
  #all(from = this.#children): View[] {
    return from.flatMap((view) => [view, ...this.#all(view.children)]);
  }

  /** By which events go up from the view that is touched. */
  readonly parentOf = ({ handle }: View): object | undefined =>
    this.#all().find(({ children }) => children.some((child) => child.handle === handle))?.handle;

  /** What native views tell by themselves once they stand. */
  #appear({ name, handle }: View): void {
    if (this.#shown.has(handle)) return;
    this.#shown.add(handle);
    const layout = { x: 0, y: 0, ...screen };
    // Waits until `completeRoot` has returned, so that no event reaches the renderer in the middle
    // of a commit.
    setImmediate(() => {
      this.#dispatch(handle, 'topLayout', { layout });
      if (name === 'RNCSafeAreaProvider') {
        const insets = { top: 24, right: 0, bottom: 16, left: 0 };
        this.#dispatch(handle, 'topInsetsChange', { insets, frame: layout });
      }
    });
  }

  readonly texts = (from = this.#children): string[] =>
    this.#all(from).flatMap(({ props }) =>
      [props.text, props.placeholder, props.accessibilityLabel].filter((text) => typeof text === 'string'),
    );

  /** Touches the innermost element that can be pressed and says this. */
  async press(text: string): Promise<void> {
    // The text has to be the whole of one string below the element; the element's own label
    // doesn't count. Of several matches the last in the tree wins.
    const found = this.#all().findLast(
      ({ props, children }) => props.onResponderRelease === true && this.texts(children).includes(text),
    );
    if (!found) throw new Error(`nothing to press says "${text}"`);
    const touch = { identifier: 0, pageX: 1, pageY: 1, timestamp: performance.now() };
    this.#dispatch(found.handle, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    // `found` is kept over the pause, so the touch ends on the view where it started even if the
    // tree was replaced meanwhile.
    await pause(150);
    this.#dispatch(found.handle, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }

  type(placeholder: string, text: string): void {
    const field = this.#all().findLast(({ props }) => props.placeholder === placeholder);
    if (!field) throw new Error(`no field is called "${placeholder}"`);
    this.#dispatch(field.handle, 'topChange', { text, eventCount: 1 });
  }
}
