import type { HostView } from './hostView';
import { type Frame, layOut } from './layout';

type Measured = (...numbers: number[]) => void;
type SendEvent = (instance: object, type: string, event: object) => void;

export const SCREEN = { width: 390, height: 844 };
const INSETS = { top: 47, bottom: 34, left: 0, right: 0 };
const NOWHERE: Frame = { x: 0, y: 0, width: 0, height: 0, pageX: 0, pageY: 0 };

/** What some views tell as soon as they stand on the screen. */
const GREETINGS: Record<string, [event: string, content: object]> = {
  RNCSafeAreaProvider: ['topInsetsChange', { insets: INSETS, frame: { x: 0, y: 0, ...SCREEN } }],
};

interface Surroundings {
  /** Makes the app's own objects of ours. */
  adopt: <Value>(value: Value) => Value;
  onFocus: (view: HostView) => void;
  /** A view has come onto the screen. */
  onShow: (view: HostView) => void;
}

/** The native half of React Native's renderer: keeps the views, lays them out and sends their events. */
export class Fabric {
  views: HostView[] = [];
  private frames = new Map<number, Frame>();
  /** Those that the views know of. */
  private toldFrames = this.frames;
  private sendEvent: SendEvent = () => {};

  constructor(private readonly surroundings: Surroundings) {}

  readonly manager = {
    createNode: (tag: number, type: string, _root: number, props: object, instance: object): HostView => ({
      tag,
      type,
      props: change({}, props),
      children: [],
      instance,
    }),
    cloneNodeWithNewChildren: (view: HostView) => ({ ...view, children: [] }),
    cloneNodeWithNewProps: (view: HostView, props: object) => ({ ...view, props: change(view.props, props) }),
    cloneNodeWithNewChildrenAndProps: (view: HostView, props: object) => ({
      ...view,
      props: change(view.props, props),
      children: [],
    }),
    appendChild: (parent: HostView, child: HostView) => void parent.children.push(child),
    createChildSet: () => [],
    appendChildToSet: (views: HostView[], child: HostView) => void views.push(child),
    completeRoot: (_root: number, views: HostView[]) => {
      this.views = views;
      this.frames = layOut(views, SCREEN);
      queueMicrotask(() => this.tellFrames());
    },
    registerEventHandler: (sendEvent: SendEvent) => void (this.sendEvent = sendEvent),
    findShadowNodeByTag_DEPRECATED: (tag: number) => this.find(tag) ?? null,
    sendAccessibilityEvent: ({ tag }: HostView) => {
      const view = this.find(tag);
      if (view) this.surroundings.onFocus(view);
    },
    setIsJSResponder() {},
    dispatchCommand() {},
    configureNextLayoutAnimation() {},
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268_435_456,
    unstable_getCurrentEventPriority: () => 32,
    measure: (view: HostView, done: Measured) => {
      const { x, y, width, height, pageX, pageY } = this.frameOf(view);
      done(x, y, width, height, pageX, pageY);
    },
    measureInWindow: (view: HostView, done: Measured) => {
      const { width, height, pageX, pageY } = this.frameOf(view);
      done(pageX, pageY, width, height);
    },
    measureLayout: (view: HostView, from: HostView, _fail: unknown, done: Measured) => {
      const [{ pageX, pageY, width, height }, start] = [this.frameOf(view), this.frameOf(from)];
      done(pageX - start.pageX, pageY - start.pageY, width, height);
    },
    getBoundingClientRect: (view: HostView) => {
      const { width, height, pageX, pageY } = this.frameOf(view);
      return [pageX, pageY, width, height];
    },
  };

  /** The module through which a component reaches its own view. */
  readonly dom = { ...this.manager, linkRootNode: () => ({}), setNativeProps() {} };

  frameOf = ({ tag }: HostView) => this.frames.get(tag) ?? NOWHERE;

  /** All views, each before those in it. */
  *all(views = this.views): Generator<HostView> {
    for (const view of views) {
      yield view;
      yield* this.all(view.children);
    }
  }

  private find(tag: number) {
    for (const view of this.all()) if (view.tag === tag) return view;
    return undefined;
  }

  emit(view: HostView, type: string, event: object = {}) {
    this.sendEvent(view.instance, type, this.surroundings.adopt({ target: view.tag, ...event }));
  }

  /** A finger touches the middle of the view and lets go. */
  press(view: HostView) {
    const { pageX, pageY, width, height } = this.frameOf(view);
    const [locationX, locationY] = [width / 2, height / 2];
    const place = { locationX, locationY, pageX: pageX + locationX, pageY: pageY + locationY };
    const touch = { identifier: 0, target: view.tag, timestamp: performance.now(), ...place };
    this.emit(view, 'topTouchStart', { ...touch, touches: [touch], changedTouches: [touch] });
    this.emit(view, 'topTouchEnd', { ...touch, touches: [], changedTouches: [touch] });
  }

  write(view: HostView, text: string) {
    this.emit(view, 'topFocus');
    this.emit(view, 'topChange', { text, eventCount: 1 });
  }

  /** Tells the views where they stand, when that has changed. */
  private tellFrames() {
    const before = this.toldFrames;
    this.toldFrames = this.frames;
    for (const view of this.all()) {
      const { x, y, width, height } = this.frameOf(view);
      const old = before.get(view.tag);
      const greeting = GREETINGS[view.type];
      if (greeting && !old) this.emit(view, ...greeting);
      if (!old) this.surroundings.onShow(view);
      const hasMoved = !old || old.x !== x || old.y !== y || old.width !== width || old.height !== height;
      if (view.props.onLayout && hasMoved) this.emit(view, 'topLayout', { layout: { x, y, width, height } });
    }
  }
}

/** A property that is taken back arrives as null. */
const change = (props: object, changes: object) =>
  Object.fromEntries(Object.entries({ ...props, ...changes }).filter(([, value]) => value !== null));
