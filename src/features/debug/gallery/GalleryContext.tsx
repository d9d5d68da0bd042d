import { type PropsWithChildren, Suspense, createContext, lazy, useContext, useState } from 'react';
import { startsInGallery } from '@/platform/startsInGallery';

interface GalleryContextState {
  isEnabled: boolean;
  setEnabled: (isEnabled: boolean) => void;
}

const GalleryContext = createContext<GalleryContextState>({
  isEnabled: false,
  setEnabled: () => undefined,
});

const GalleryScreen = lazy(async () => ({ default: (await import('./GalleryScreen')).GalleryScreen }));

/** Shows the component gallery in place of the app, which starts anew afterwards. */
export function GalleryContextProvider({ children }: PropsWithChildren) {
  const [isEnabled, setEnabled] = useState(startsInGallery);
  return (
    <GalleryContext value={{ isEnabled, setEnabled }}>
      {isEnabled ? (
        <Suspense>
          <GalleryScreen onLeave={() => setEnabled(false)} />
        </Suspense>
      ) : (
        children
      )}
    </GalleryContext>
  );
}

export const useGalleryContext = () => useContext(GalleryContext);
