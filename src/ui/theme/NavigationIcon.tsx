import {
  ArrowLeft,
  ArrowRight,
  ArrowUpLeft,
  ChevronLeft,
  ChevronRight,
  ExpandLess,
  ExpandMore,
  ExternalLink,
  UnfoldLess,
  UnfoldMore,
} from './icons/navigation';
import { ThemeIcon, type ThemeIconProps } from './ThemeIcon';

const drawings = {
  'arrow-left': ArrowLeft,
  'arrow-right': ArrowRight,
  'arrow-upleft': ArrowUpLeft,
  'chevron-left': ChevronLeft,
  'chevron-right': ChevronRight,
  'expand-less': ExpandLess,
  'expand-more': ExpandMore,
  'external-link': ExternalLink,
  'unfold-less': UnfoldLess,
  'unfold-more': UnfoldMore,
};

export type NavigationIconMode = keyof typeof drawings;

export const isNavigationIcon = (value: unknown): value is NavigationIconMode =>
  typeof value === 'string' && Object.hasOwn(drawings, value);

export function NavigationIcon({
  mode,
  ...props
}: Omit<ThemeIconProps, 'svg'> & { mode?: NavigationIconMode }) {
  return <ThemeIcon {...props} svg={isNavigationIcon(mode) ? drawings[mode] : ArrowRight} />;
}
