import { type ReactNode, useEffect, useState } from 'react';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { insets } from '@/core/utils/insets';
import { copyToClipboard } from '@/platform/clipboard';
import { PressableOpacity, type PressableOpacityProps } from './PressableOpacity';

type ClickableCopyProps = Omit<PressableOpacityProps, 'onPress' | 'disabled'> & {
  copyContent: string;
  /** Stands in for the content for a while once the text is on the clipboard. */
  successElement: ReactNode;
  /** In milliseconds. */
  duration?: number;
};

export function ClickableCopy({
  copyContent,
  children,
  successElement,
  duration = 5000,
  ...props
}: ClickableCopyProps) {
  const [state, setState] = useState<'ready' | 'copying' | 'copied'>('ready');

  useEffect(() => {
    if (state !== 'copied') return;
    const timer = setTimeout(() => setState('ready'), duration);
    return () => clearTimeout(timer);
  }, [state, duration]);

  const copy = async () => {
    setState('copying');
    const isCopied = await copyToClipboard(copyContent);
    if (!isCopied) notifyBugsnag('Could not copy to the clipboard');
    setState(isCopied ? 'copied' : 'ready');
  };

  return (
    <PressableOpacity
      accessibilityRole="button"
      hitSlop={insets.symmetric(12, 0)}
      {...props}
      onPress={copy}
      disabled={state !== 'ready'}
    >
      {state === 'copied' ? successElement : children}
    </PressableOpacity>
  );
}
