/*
 * Has a changed label read aloud, by live region properties on the view and, on iOS, by a spoken
 * announcement from an effect.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { Platform, View } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { announce } from '@/platform/screenReader';

type LiveRegionMode = 'polite' | 'assertive';

/** Makes a view one element whose label is read aloud when it changes. */
export function useLiveRegionAnnouncement(label: string | undefined, mode: LiveRegionMode | undefined) {
  // Runs on mount too, so the first label is also spoken on iOS. A polite message is queued, an
  // assertive one is not; without a label or a mode nothing is announced.
  useEffect(() => {
    // iOS has no live regions.
    if (Platform.OS === 'ios' && mode && label) announce(label, { queue: mode === 'polite' });
  }, [label, mode]);
  return accessibilityProps({ isGrouped: true, label, live: mode });
}

type LiveRegionWrapperProps = PropsWithChildren<{
  accessibilityLabel: string;
  a11yLiveRegion?: LiveRegionMode;
}>;

export function LiveRegionWrapper({
  accessibilityLabel,
  a11yLiveRegion = 'polite',
  children,
}: LiveRegionWrapperProps) {
  return <View {...useLiveRegionAnnouncement(accessibilityLabel, a11yLiveRegion)}>{children}</View>;
}
