/** The tree of views that React Native renders, and touches on it. */

export interface View {
  tag: number;
  name: string;
  props: Readonly<Record<string, unknown>>;
  handle: unknown;
  children: View[];
}

/**
 * `handle` is the value that createNode was given. It goes back to the renderer as it came, so the
 * renderer can tell which of its components the event is for.
 */
type Dispatch = (handle: unknown, event: string, payload: object) => void;

const nothing = () => {};

/**
 * Screen events and measurements go through `later`, so the caller decides when they run, and they
 * needn't run inside the renderer's own call.
 */
export function viewTree(later: (run: () => void) => void) {
  let roots: View[] = [];
  let dispatch: Dispatch = nothing;
  // Holds tags, not views: a clone is a new object with the same tag, so a screen is told once
  // however often the tree is completed.
  const shown = new Set<number>();

  /** Tells each new screen that it has appeared, as native stacks do. */
  const tellScreens = () => {
    for (const { tag, handle } of all(roots).filter(isScreen)) {
      if (shown.has(tag)) continue;
      shown.add(tag);
      later(() => {
        dispatch(handle, 'topWillAppear', { target: tag });
        dispatch(handle, 'topAppear', { target: tag });
      });
    }
  };
  // No layout is calculated: whatever the view, the frame is 390 wide and 100 high at 0, 0.
  const measure = (_view: View, done: (...frame: number[]) => void) =>
    later(() => done(0, 0, 390, 100, 0, 0));

  const fabric = {
    createNode: (
      tag: number,
      name: string,
      _root: number,
      props: View['props'] | null,
      handle: unknown
    ): View => ({ tag, name, props: props ?? {}, handle, children: [] }),
    cloneNode: (view: View) => ({ ...view }),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => ({ ...view, children }),
    cloneNodeWithNewProps: (view: View, props: object) => ({
      ...view,
      props: { ...view.props, ...props },
    }),
    // An array is taken for the children and anything else for the props, so their order doesn't
    // matter. Without an array the clone has no children; without props it keeps the old ones.
    cloneNodeWithNewChildrenAndProps(view: View, ...rest: (View[] | object)[]) {
      const children = rest.find((part): part is View[] => Array.isArray(part)) ?? [];
      const props = rest.find((part) => !Array.isArray(part));
      return { ...view, children, props: { ...view.props, ...props } };
    },
    createChildSet: () => [],
    appendChild: (parent: View, child: View) => void parent.children.push(child),
    appendChildToSet: (set: View[], child: View) => void set.push(child),
    completeRoot(_root: number, set: View[]) {
      // The set replaces the whole tree. This comes first because tellScreens walks `roots`.
      roots = set;
      tellScreens();
    },
    registerEventHandler: (handler: Dispatch) => void (dispatch = handler),
    measure,
    measureInWindow: measure,
    dispatchCommand: nothing,
    setNativeProps: nothing,
    sendAccessibilityEvent: nothing,
    setIsJSResponder: nothing,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_getCurrentEventPriority: () => 32,
  };

  return {
    fabric,
    /** The visible views, from back to front. */
    visible: () => all(roots, isCovered),
    /** The views that react to touches. */
    touchable: () => all(roots, (view) => isCovered(view) || isOutOfReach(view)),
    send: ({ handle, tag }: View, event: string, payload: object = {}) =>
      dispatch(handle, event, { target: tag, ...payload }),
  };
}

const isScreen = ({ name }: View) => name === 'RNSScreen';

/** Hidden pages and tabs. */
const isCovered = ({ props }: View) =>
  props['aria-hidden'] === true || props['activityState'] === 0;

const isOutOfReach = ({ props }: View) => props['pointerEvents'] === 'none';

/**
 * Depth first, a parent before its children. A view that is left out takes its descendants with
 * it: a button in a page whose activityState is 0 isn't listed, whatever its own props say.
 */
const all = (views: View[], isLeftOut = (_view: View) => false): View[] =>
  views
    .filter((view) => !isLeftOut(view))
    .flatMap((view) => [view, ...all(view.children, isLeftOut)]);
