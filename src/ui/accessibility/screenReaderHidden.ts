import { accessibilityProps } from '@/platform/accessibilityProps';

/** For a view that the screen reader passes over, with all in it. */
export const screenReaderHidden = accessibilityProps({ isHidden: true });
