import type { ReactNode } from 'react';
import type { Theme } from '@/ui/theme';

/** A family of components: samples by what they show, in the colours of the theme. */
export interface SampleGroup {
  title: string;
  samples: (theme: Theme) => Record<string, ReactNode>;
}
