import { useEffect } from 'react';
import { announce } from '@/platform/screenReader';

/** Reads a message aloud whenever it changes. */
export function useScreenReaderAnnouncement(message: string | undefined, isEnabled = true) {
  useEffect(() => {
    // Not called off when the component goes: the message still holds.
    if (message && isEnabled) setTimeout(() => announce(message), 100);
  }, [message, isEnabled]);
}

export function ScreenReaderAnnouncement({ message }: { message: string | undefined }) {
  useScreenReaderAnnouncement(message);
  return null;
}
