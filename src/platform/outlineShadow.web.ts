import type { shadows } from '@/ui/theme/shadows';

export const toOutlineShadow = ({ shadowOffset, shadowRadius, shadowOpacity }: typeof shadows) => ({
  filter: `drop-shadow(${shadowOffset.width}px ${shadowOffset.height}px ${shadowRadius}px rgb(0 0 0 / ${shadowOpacity}))`,
});
