import { Component, type ErrorInfo, Fragment, type PropsWithChildren } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { supportChat } from '@/platform/supportChat';
import { FullScreenErrorView } from './FullScreenErrorView';
import { MessageInfoBox } from './MessageInfoBox';

type ErrorBoundaryProps = PropsWithChildren<
  /** The crash view takes the whole screen, and can start everything in it anew. */
  | { type: 'full-screen'; message?: undefined }
  /** A message takes the place of what failed. */
  | { type?: 'component'; message: string }
>;

interface ErrorBoundaryState {
  hasError: boolean;
  errorCode?: string;
  /** Counts the restarts, each of which draws the children anew. */
  errorCount: number;
}

/** Catches what fails while it is drawn, and tells us. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = { hasError: false, errorCount: 0 };

  static getDerivedStateFromError = () => ({ hasError: true, errorCode: '1' });

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    notifyBugsnag(error, { metadata: { stack: componentStack } });
    void tellSupportChat(error, componentStack);
  }

  restart = () => this.setState(({ errorCount }) => ({ hasError: false, errorCount: errorCount + 1 }));

  override render() {
    const { type, message, children } = this.props;
    const { hasError, errorCode, errorCount } = this.state;
    if (!hasError) return <Fragment key={errorCount}>{children}</Fragment>;
    return type === 'full-screen' ? (
      <FullScreenErrorView onRestartApp={this.restart} errorCode={errorCode} />
    ) : (
      <MessageInfoBox type="error" message={message} />
    );
  }
}

/** A failure here would take the crash view along. */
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
