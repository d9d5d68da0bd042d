import type { Theme } from '@/ui/theme';

/** The ground of the camera's screens. */
export const getThemeColor = (theme: Theme) => theme.color.background.accent[0];
