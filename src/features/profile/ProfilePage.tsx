import type { PropsWithChildren } from 'react';
import { FullScreenView } from '@/ui/components/FullScreenView';
import { ScreenHeading } from '@/ui/components/ScreenHeading';

/** A screen that the profile leads to: a way back, and a large title where the screen reader begins. */
export const ProfilePage = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <FullScreenView
    headerProps={{ title, leftButton: { type: 'back', withIcon: true } }}
    parallaxContent={(focusRef) => <ScreenHeading ref={focusRef} text={title} />}
  >
    {children}
  </FullScreenView>
);
