import { setTimeout as wait } from 'node:timers/promises';
import { findElements, findFault, findShown, isElement, isInput } from './accessibility';
import type { Fabric } from './fabric';
import { type HostView, speak } from './hostView';
import type { Phone } from './phone';

const PATIENCE_MS = 30_000;

/** What a traveller does with the phone, with or without its screen reader. */
export function createHands(phone: Phone, fabric: Fabric) {
  const { platform, errors } = phone;
  const findViews = () =>
    phone.isScreenReaderOn ? findElements(fabric.views, platform) : findShown(fabric.views);
  const texts = () => findViews().filter(isElement).map(speak);

  function checkAll() {
    for (const view of findShown(fabric.views)) {
      const fault = findFault(view, platform);
      if (fault) phone.fail(`${nameOf(view)} ${fault}`);
    }
  }

  /** Waits, unless something has gone wrong. */
  async function until<Found>(find: () => Found | undefined, name: string | RegExp) {
    for (const end = Date.now() + PATIENCE_MS; Date.now() < end && errors.length === 0;) {
      await wait(20); // What was done before shows only now.
      const found = find();
      if (found) return found;
    }
    throw new Error([`"${name}" never came, but: ${texts().join(' | ')}`, ...errors].join('\n'));
  }

  /** Waits for something that can be used on the screen, by its test id, its label or text, or its native type. */
  async function see(name: string | RegExp, canBe = (_: HostView) => true) {
    const isNamed = (text?: string) => (typeof name === 'string' ? text === name : !!text && name.test(text));
    const isMeant = (view: HostView) =>
      [view.props.testID, isElement(view) ? speak(view) : view.type].some(isNamed) &&
      !view.props.accessibilityState?.disabled &&
      canBe(view);
    const view = await until(() => findViews().find(isMeant), name);
    checkAll();
    return view;
  }

  async function press(name: string | RegExp) {
    const view = await see(name);
    if (phone.isScreenReaderOn) doubleTap(view);
    else fabric.press(view);
  }

  /** What VoiceOver and TalkBack make of a double tap on the element that they have read. */
  function doubleTap(view: HostView) {
    const { accessibilityActions = [], onAccessibilityTap, onClick } = view.props;
    if (platform === 'ios') {
      if (onAccessibilityTap) fabric.emit(view, 'topAccessibilityTap');
      else fabric.press(view);
    } else if (accessibilityActions.some((action: { name: string }) => action.name === 'activate'))
      fabric.emit(view, 'topAccessibilityAction', { actionName: 'activate' });
    else if (onClick) fabric.emit(view, 'topClick');
  }

  const write = async (name: string | RegExp, text: string) => fabric.write(await see(name, isInput), text);

  async function takeAlert(button: string) {
    const alert = await until(() => phone.alerts.find(({ buttons }) => buttons.includes(button)), button);
    phone.alerts.splice(phone.alerts.indexOf(alert), 1);
    return alert;
  }

  /** Presses a button of the phone's own question in front of the app. */
  const answer = async (button: string) => (await takeAlert(button)).press(button);

  /** Leaves the question or notice that has this button: on iOS there is no other way out. */
  async function dismiss(button: string) {
    const { dismiss: goBack, press: choose } = await takeAlert(button);
    if (goBack) goBack();
    else choose(button);
  }

  /** The web page that the app opens next. */
  const visitPage = () => until(() => phone.pages.shift(), 'A web page');

  return { see, press, write, answer, dismiss, visitPage };
}

export const nameOf = (view: HostView) => view.props.testID ?? (speak(view) || view.type);
