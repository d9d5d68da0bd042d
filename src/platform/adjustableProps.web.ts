import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { adjustableProps as native } from './adjustableProps';

const steps: Record<string, 1 | -1 | undefined> = { ArrowUp: 1, ArrowDown: -1 };

export const adjustableProps = ({ label, value, onStep }: Parameters<typeof native>[0]) =>
  ({
    role: 'spinbutton',
    tabIndex: 0,
    'aria-label': label,
    'aria-valuenow': value.now,
    'aria-valuetext': value.text,
    onKeyDown(event: KeyboardEvent) {
      const step = steps[event.key];
      if (!step) return;
      event.preventDefault();
      onStep(step);
    },
  }) as ViewProps;
