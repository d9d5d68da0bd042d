import { type HostView, textOf } from './hostView';
import type { Platform } from './phone';

const isShown = ({ props }: HostView) =>
  props.display !== 'none' &&
  props.activityState !== 0 &&
  !props.accessibilityElementsHidden &&
  props.importantForAccessibility !== 'no-hide-descendants';

/** All views but those that another screen or a dialog covers. */
export const findShown = (views: HostView[]): HostView[] =>
  views.filter(isShown).flatMap((view) => [view, ...findShown(view.children)]);

/** What counts as one for the screen reader, and what a traveller calls by its text. */
export const isElement = ({ type, props }: HostView) => !!props.accessible || type === 'RCTText';

/** All elements that the screen reader gets to. On iOS it finds nothing within another one. */
export const findElements = (views: HostView[], platform: Platform): HostView[] =>
  views.filter(isShown).flatMap((view) => {
    if (!isElement(view)) return findElements(view.children, platform);
    return platform === 'ios' ? [view] : [view, ...findElements(view.children, platform)];
  });

export const isInput = ({ type }: HostView) => type.includes('TextInput');

/** What is wrong with a view for those who listen, however right it looks. */
export function findFault(view: HostView, platform: Platform) {
  const { accessible, accessibilityRole, accessibilityState, accessibilityActions, ...props } = view.props;
  // TalkBack stops at whatever can be pressed.
  if (accessible === false && !(platform === 'android' && props.focusable)) return undefined;
  const name =
    props.accessibilityLabel || textOf(view) || (platform === 'android' && props.accessibilityLabelledBy);
  if ((props.onClick || isInput(view)) && !name) return 'has no name';
  if (accessibilityState?.checked !== undefined && !accessibilityRole) return 'is checked, but has no role';
  const isActivated = accessibilityActions?.some((action: { name: string }) => action.name === 'activate');
  if (platform === 'ios' && isActivated && !props.onAccessibilityTap) return 'ignores a double tap';
  return undefined;
}

const DRAWN =
  `backgroundColor borderWidth borderTopWidth borderBottomWidth borderLeftWidth borderRightWidth testID
  nativeID accessible transform zIndex shadowColor boxShadow accessibilityElementsHidden accessibilityViewIsModal
  importantForAccessibility removeClippedSubviews`.split(/\s+/);

/** React Native leaves out a view that only lays out others: what is sent to it is lost without a word. */
export const isLeftOut = ({ type, props }: HostView, platform: Platform) =>
  type === 'RCTView' &&
  !DRAWN.some((name) => props[name]) &&
  props.collapsable !== false &&
  (props.opacity ?? 1) === 1 &&
  (props.overflow ?? 'visible') === 'visible' &&
  !/none|box-only/.test(props.pointerEvents) &&
  !(platform === 'android' && (props.elevation || props.focusable)) &&
  !Object.keys(props).some((name) => /^on(Pointer|Touch|Responder|Start|Move|Should)/.test(name));
