import { Component, type ErrorInfo, Fragment, type PropsWithChildren, type ReactNode } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { supportChat } from '@/platform/supportChat';
import { FullScreenErrorView } from './FullScreenErrorView';
import { MessageInfoBox } from './MessageInfoBox';

type ErrorBoundaryProps = PropsWithChildren<
  {
    /** What the children show. When it changes after a failure, they are drawn again. */
    subject?: unknown;
  } & (
    | /** The crash view takes the whole screen, and can start everything in it anew. */
      { type: 'full-screen' }
    /** A message takes the place of what failed. */
    | { type?: 'component'; message: string }
    /** What the caller draws takes its place, and can start it again. */
    | { type: 'restartable'; drawFailure: (restart: () => void) => ReactNode }
  )
>;

interface ErrorBoundaryState {
  hasError: boolean;
  errorCode?: string;
  /** Counts the restarts, each of which draws the children anew. */
  errorCount: number;
}

/** Catches and reports what fails while the children are drawn. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false, errorCount: 0 };

  static getDerivedStateFromError = () => ({ hasError: true, errorCode: '1' });

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    notifyBugsnag(error, { metadata: { stack: componentStack } });
    void tellSupportChat(error, componentStack);
  }

  override componentDidUpdate({ subject }: ErrorBoundaryProps) {
    if (this.state.hasError && subject !== this.props.subject) this.restart();
  }

  restart = () => this.setState(({ errorCount }) => ({ hasError: false, errorCount: errorCount + 1 }));

  override render() {
    const { props, restart } = this;
    const { hasError, errorCode, errorCount } = this.state;
    if (!hasError) return <Fragment key={errorCount}>{props.children}</Fragment>;
    if (props.type === 'restartable') return props.drawFailure(restart);
    return props.type === 'full-screen' ? (
      <FullScreenErrorView onRestartApp={restart} errorCode={errorCode} />
    ) : (
      <MessageInfoBox type="error" message={props.message} />
    );
  }
}

/** Never fails: that would break the crash view, too. */
async function tellSupportChat(
  { message, stack = 'empty' }: Error,
  componentStack: ErrorInfo['componentStack'],
) {
  try {
    await supportChat.logEvent('error-boundary', { error: message, stack, componentStack });
  } catch (error) {
    notifyBugsnag(error);
  }
}
