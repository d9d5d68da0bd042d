import { sandboxUrl } from './sandboxUrl';

const EVERY_MS = 2000;
/** What an answer may take to come. */
const TOLERANCE_MS = 1000;

// While developing, it is as late in the browser as somebody has set it in the sandbox. Tests set both clocks.
if (__DEV__) {
  const RealDate = Date;
  let aheadMs = 0;
  const now = () => RealDate.now() + aheadMs;

  const follow = async () => {
    const answer = await fetch(`${sandboxUrl}/sandbox/clock`);
    const difference = RealDate.parse(await answer.json()) - RealDate.now();
    if (Math.abs(difference - aheadMs) > TOLERANCE_MS) aheadMs = difference;
  };
  const tryToFollow = () => void follow().catch(() => undefined);
  tryToFollow();
  setInterval(tryToFollow, EVERY_MS);

  globalThis.Date = new Proxy(RealDate, {
    construct: (target, values, newTarget) =>
      Reflect.construct(target, values.length > 0 ? values : [now()], newTarget),
    get: (target, key) => (key === 'now' ? now : Reflect.get(target, key)),
  });
}
