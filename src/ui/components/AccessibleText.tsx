import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { ThemeText, type ThemeTextProps } from './ThemeText';

type AccessibleTextProps = Omit<ThemeTextProps, 'children'> & {
  children?: string;
  /** Spoken before and after the visible text. */
  prefix?: string;
  suffix?: string;
  pause?: 'before' | 'after' | 'both';
};

/** A text of which the screen reader says more than is seen. */
export function AccessibleText({ children, prefix, suffix, pause = 'after', ...props }: AccessibleTextProps) {
  const label = [
    pause === 'after' ? '' : screenReaderPause,
    prefix,
    children,
    suffix,
    pause === 'before' ? '' : screenReaderPause,
  ].join(' ');
  return (
    <ThemeText accessibilityLabel={label} {...props}>
      {children || ' '}
    </ThemeText>
  );
}
