/*
 * Keeps the view tree that React Native's renderer would otherwise build on the native side. The
 * renderer creates and clones nodes, gathers them in a child set and hands that to completeRoot;
 * from then on `all` lists the new tree. Events go the other way, through the one handler that the
 * renderer registers, so nothing can be sent before registerEventHandler has been called.
 */
import type { Runtime } from './runtime';

type Props = {
  text?: string;
  accessibilityLabel?: string;
  accessibilityState?: { disabled?: boolean };
  placeholder?: string;
  onClick?: unknown;
  onLayout?: unknown;
};
/**
 * Clones keep the tag and the instance, so these two identify a view across renders. `name` is the
 * native component's, not a label.
 */
export type View = { tag: number; name: string; props: Props; children: View[]; instance: object };

/**
 * Has to agree with Metrics in answers.ts, or layout events and the Dimensions constants would
 * tell different sizes.
 */
const Window = { x: 0, y: 0, width: 390, height: 844 };
const Insets = { top: 24, right: 0, bottom: 0, left: 0 };
/** So that a list draws a window full of rows, and not one. */
const Box = [0, 0, Window.width, 60];

/**
 * Depth first, each view before its children: A with B and C, where B holds D, gives A, B, D, C.
 */
export const withAll = (view: View): View[] => [view, ...view.children.flatMap(withAll)];

/**
 * Joins nested pieces in order: "Hello " followed by an inner "you" reads as "Hello you".
 */
const contentOf = (view: View): string => `${view.props.text ?? ''}${view.children.map(contentOf).join('')}`;

/** What it is called by whoever looks or listens. */
export const namesOf = (view: View) =>
  [
    view.props.accessibilityLabel,
    view.props.placeholder,
    ...(view.name === 'RCTText' ? [contentOf(view)] : []),
  ].filter((name) => typeof name === 'string');

/** With what lies in it: a row's first name is often its icon's. */
export const nameOf = (view: View) =>
  [...new Set(withAll(view).flatMap(namesOf))].join(' ').trim().slice(0, 40) || view.name;

/** Takes what React Native's renderer hands to the native side. Each view gets a size, as on a phone. */
export function createViews({ wait, ScriptError }: Runtime) {
  const roots = new Map<number, View[]>();
  // Holds tags and not views, as a clone is a new object for the same view.
  const measured = new Set<number>();
  let send: (instance: object, event: string, payload: object) => void;

  const all = () => [...roots.values()].flat().flatMap(withAll);

  function measure() {
    for (const { tag, name, props, instance } of all()) {
      const isInsets = name === 'RNCSafeAreaProvider';
      // One layout event for each tag is enough. Answering every render with another could go
      // round in circles, since a layout handler may itself cause a render.
      if (measured.has(tag) || !(isInsets || props.onLayout)) continue;
      measured.add(tag);
      // Unless it has initial metrics, the provider draws its children only when the insets have
      // arrived.
      if (isInsets) send(instance, 'topInsetsChange', { insets: Insets, frame: Window });
      else send(instance, 'topLayout', { layout: Window });
    }
  }

  // Given props are laid over the old ones, so one that is left out keeps its value. The original
  // stays as it was, because it may still be part of the tree on screen.
  const clone = (view: View, props: Props = {}, children = view.children): View => ({
    ...view,
    props: { ...view.props, ...props },
    children,
  });

  return {
    all,
    send: ({ tag, instance }: View, event: string, payload: object = {}) =>
      send(instance, event, { target: tag, ...payload }),
    renderer: {
      createNode: (
        tag: number,
        name: string,
        _root: number,
        props: Props | null,
        instance: object,
      ): View => ({
        tag,
        name,
        props: { ...props },
        instance,
        children: [],
      }),
      cloneNode: (view: View) => clone(view),
      cloneNodeWithNewProps: clone,
      // Without a list the clone starts empty, and children are then added by appendChild.
      cloneNodeWithNewChildren: (view: View, children: View[] = []) => clone(view, {}, children),
      // The second argument is either the children, perhaps with props after them, or the props
      // alone; in that case the clone starts empty.
      cloneNodeWithNewChildrenAndProps: (view: View, ...[first, second]: [View[] | Props, Props?]) =>
        Array.isArray(first) ? clone(view, second, first) : clone(view, first, []),
      appendChild(parent: View, child: View) {
        // A release build says nothing, and a phone doesn't draw it.
        if (child.name === 'RCTRawText' && !parent.name.includes('Text'))
          throw new ScriptError(`The text "${child.props.text}" lies outside of a <Text>`);
        // A new array and not a push: a clone may share its children array with the original, and
        // a push would change both.
        parent.children = [...parent.children, child];
        return parent;
      },
      createChildSet: () => [],
      appendChildToSet: (views: View[], view: View) => views.push(view),
      // The set replaces the root's whole former tree. Measuring waits for a timer, so that layout
      // events come after the renderer has finished handing over and not in the middle of it.
      completeRoot(root: number, views: View[]) {
        roots.set(root, views);
        wait(measure);
      },
      configureNextLayoutAnimation() {},
      dispatchCommand() {},
      findShadowNodeByTag_DEPRECATED: () => null,
      sendAccessibilityEvent() {},
      setNativeProps() {},
      registerEventHandler: (handler: typeof send) => (send = handler),
      // Every view gets the same box, told before the call returns: 0, 0, 390, 60, then 0, 0 for
      // its place on the page.
      measure: (_view: View, tell: (...box: number[]) => void) => tell(...Box, 0, 0),
      measureInWindow: (_view: View, tell: (...box: number[]) => void) => tell(...Box),
      unstable_DefaultEventPriority: 16,
      unstable_DiscreteEventPriority: 2,
      unstable_ContinuousEventPriority: 4,
      unstable_IdleEventPriority: 268435456,
      unstable_getCurrentEventPriority: () => 16,
    },
    /** What a view's reference asks, as the browser's elements do. */
    references: {
      getBoundingClientRect: () => Box,
      getScrollPosition: () => [0, 0],
      measure: (_view: View, tell: (...box: number[]) => void) => tell(...Box, 0, 0),
      measureInWindow: (_view: View, tell: (...box: number[]) => void) => tell(...Box),
      // Always succeeds, with the same box whatever the view is measured against.
      measureLayout: (_view: View, _to: View, _fail: unknown, tell: (...box: number[]) => void) =>
        tell(...Box),
    },
  };
}
