import { useEffect, useEffectEvent, useRef } from 'react';
import { logToBugsnag, notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';

const NORMAL_CLOSURE = 1000;
const GOING_AWAY = 1001;
/** What a browser says of a close without a code. */
const NO_CODE = 1005;
const CONNECTION_LOST = 1006;

const LONGEST_DELAY_MS = 10 * ONE_SECOND_MS;
const RETRIES_BEFORE_REPORT = 3;

interface Subscription {
  url?: string;
  enabled: boolean;
  onMessage?: (event: WebSocketMessageEvent) => void;
  /** The connection was lost. It is being taken up again. */
  onError?: (event: WebSocketCloseEvent) => void;
}

/** Keeps a websocket open, through lost connections, for as long as it is enabled and has an address. */
export function useSubscription({ url, enabled, onMessage, onError }: Subscription) {
  // Only an open connection starts the count anew, so that a server in trouble is left in peace.
  const retryCount = useRef(0);
  const handleMessage = useEffectEvent((event: WebSocketMessageEvent) => onMessage?.(event));
  const handleError = useEffectEvent((event: WebSocketCloseEvent) => onError?.(event));

  useEffect(() => {
    if (!url || !enabled) return;
    let socket: WebSocket;
    let timer: ReturnType<typeof setTimeout>;

    const connect = () => {
      socket = new WebSocket(url);
      socket.onopen = () => {
        logToBugsnag(`WebSocket opened with url: ${url}`);
        retryCount.current = 0;
      };
      socket.onmessage = handleMessage;
      socket.onclose = handleClose;
    };

    const handleClose = (event: WebSocketCloseEvent) => {
      const { code = NO_CODE } = event;
      if ([NORMAL_CLOSURE, GOING_AWAY, NO_CODE].includes(code)) {
        logToBugsnag(`WebSocket closed with code ${code}`);
        connect();
        return;
      }
      reportClose(event, retryCount.current);
      timer = setTimeout(
        () => {
          retryCount.current += 1;
          connect();
        },
        Math.min(2 ** retryCount.current * ONE_SECOND_MS, LONGEST_DELAY_MS),
      );
      handleError(event);
    };

    connect();
    return () => {
      clearTimeout(timer);
      socket.onclose = null;
      socket.onmessage = null;
      // Android leaves a socket open that is closed before it has opened.
      socket.onopen = () => socket.close();
      socket.close();
    };
  }, [url, enabled]);
}

function reportClose({ code, message, reason }: WebSocketCloseEvent, retryCount: number) {
  if (code === CONNECTION_LOST && retryCount <= RETRIES_BEFORE_REPORT) {
    logToBugsnag(`WebSocket closed with code ${code} (retry: ${retryCount})`);
  } else {
    notifyBugsnag(
      new Error(`WebSocket closed with unexpected code ${code} "${message ?? ''}" (${reason ?? ''})`),
    );
  }
}
