import type { Page } from 'playwright-core';

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Microseconds of the processor's time, which a busy machine doesn't stretch. */
  tdur?: number;
  args: { name?: string };
}

/** The longest of the main thread's tasks, or of the calls of scripts, while that goes on, in milliseconds. */
export async function measureLongest(
  event: 'RunTask' | 'FunctionCall',
  page: Page,
  action: () => Promise<void>,
) {
  const browser = page.context().browser()!;
  await browser.startTracing(page, {
    categories: ['disabled-by-default-devtools.timeline', 'devtools.timeline'],
  });
  await action();
  const { traceEvents }: { traceEvents: TraceEvent[] } = JSON.parse(`${await browser.stopTracing()}`);
  const toThread = ({ pid, tid }: TraceEvent) => `${pid}/${tid}`;
  const mainThreads = traceEvents.filter(({ args }) => args.name === 'CrRendererMain').map(toThread);
  const durations = traceEvents
    .filter((traced) => traced.name === event && mainThreads.includes(toThread(traced)))
    .map(({ tdur = 0 }) => tdur / 1000);
  return Math.max(...durations);
}
