import type { ComponentProps } from 'react';
import type * as phone from './svg';

export type { SvgProps } from './svg';

/** The browser's own elements. */
export const G = 'g' as unknown as typeof phone.G;
export const Path = 'path' as unknown as typeof phone.Path;
export const Rect = 'rect' as unknown as typeof phone.Rect;
export const Circle = 'circle' as unknown as typeof phone.Circle;

export const Svg = ({
  accessibilityLabel,
  testID,
  ...props
}: ComponentProps<'svg'> & Pick<phone.SvgProps, 'accessibilityLabel' | 'testID'>) => (
  <svg role={accessibilityLabel && 'img'} aria-label={accessibilityLabel} data-testid={testID} {...props} />
);
