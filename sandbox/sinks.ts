/*
 * Takes in whatever the app reports and keeps it in memory, so that it can be looked up
 * afterwards. `app` stores each body under the first part of its path, unzipped and parsed where
 * possible. The lists then pick one sink's contents in order of arrival and reshape them, skipping
 * those without the expected key.
 */
import { gunzipSync } from 'node:zlib';
import { Hono } from 'hono';

type SinkName = 'error-reports' | 'analytics' | 'screen-views' | 'support-chat';

interface ErrorReports {
  events: {
    exceptions: { errorClass: string; message: string }[];
    groupingHash?: string;
    metaData: object;
    breadcrumbs: { name: string; metaData: object }[];
  }[];
}

interface AnalyticsEvents {
  batch: { event: string; distinct_id: string; properties: Record<string, unknown> }[];
}

/** Whatever a client asks besides handing over events: it has no flags, surveys or recordings to wait for. */
const ANSWER = {
  status: 1,
  flags: {},
  featureFlags: {},
  featureFlagPayloads: {},
  supportedCompression: ['gzip'],
  surveys: false,
  sessionRecording: false,
};

const GZIP_START = [0x1f, 0x8b];

function readContent(body: Buffer): unknown {
  // A body shorter than the two bytes gives undefined for the rest and so counts as not zipped.
  const isZipped = GZIP_START.every((byte, i) => body[i] === byte);
  const text = (isZipped ? gunzipSync(body) : body).toString();
  try {
    return JSON.parse(text);
  } catch {
    // What is not JSON is kept as plain text rather than lost.
    return text;
  }
}

/**
 * Checks only that the key is there, not what it holds: the type is taken on trust from then on.
 */
const has = <Content>(content: unknown, key: keyof Content): content is Content =>
  typeof content === 'object' && content !== null && key in content;

/** Where the app's reports go in place of the services that would collect them. */
export class Sinks {
  #received: { sink: string; content: unknown }[] = [];

  clear() {
    this.#received = [];
  }

  list = (sink: SinkName) =>
    this.#received.filter((received) => received.sink === sink).map(({ content }) => content);

  /**
   * Several exceptions in one event become one line, such as `TypeError: no id, Error: failed`.
   */
  listErrors = () =>
    this.list('error-reports').flatMap((content) =>
      has<ErrorReports>(content, 'events')
        ? content.events.map(({ exceptions, groupingHash, metaData, breadcrumbs }) => ({
            error: exceptions.map(({ errorClass, message }) => `${errorClass}: ${message}`).join(', '),
            groupingHash,
            metadata: metaData,
            breadcrumbs: breadcrumbs.map(({ name, metaData: metadata }) => ({ name, metadata })),
          }))
        : [],
    );

  listEvents = () =>
    this.list('analytics').flatMap((content) =>
      has<AnalyticsEvents>(content, 'batch')
        ? content.batch.map(({ event, distinct_id, properties }) => ({
            event,
            user: distinct_id,
            // Those with a dollar are the client's own, such as the screen's size.
            properties: Object.fromEntries(
              Object.entries(properties).filter(([key]) => !key.startsWith('$')),
            ),
          }))
        : [],
    );

  readonly app = new Hono().all('/:sink/*', async (c) => {
    const body = Buffer.from(await c.req.arrayBuffer());
    // A request without a body, such as a question about flags, gets the same answer but leaves no
    // trace in the lists.
    if (body.length > 0) this.#received.push({ sink: c.req.param('sink'), content: readContent(body) });
    return c.json(ANSWER);
  });
}
