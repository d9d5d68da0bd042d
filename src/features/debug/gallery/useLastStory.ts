import { useEffect, useState } from 'react';
import { keyValueStore } from '@/platform/keyValueStore';

const KEY = '@ORV_gallery_last_story';

const warn = (error: unknown) => console.warn('The last story is not remembered', error);

/** The name of the story that was last open, also in another run of the app. Nothing until it has been read. */
export function useLastStory(firstStory: string, isKnown: (name: string) => boolean) {
  const [name, setName] = useState<string>();

  useEffect(() => {
    void keyValueStore
      .getItem(KEY)
      .catch(warn)
      .then((stored) => setName(stored || firstStory));
  }, [firstStory]);

  const open = (newName: string) => {
    setName(newName);
    keyValueStore.setItem(KEY, newName).catch(warn);
  };
  return [name === undefined || isKnown(name) ? name : firstStory, open] as const;
}
