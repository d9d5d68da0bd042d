import { type ComponentType, type PropsWithChildren, createContext, useContext, useState } from 'react';
import { startsInGallery } from '@/platform/startsInGallery';

interface GalleryContextState {
  isEnabled: boolean;
  setEnabled: (isEnabled: boolean) => void;
}

const GalleryContext = createContext<GalleryContextState>({
  isEnabled: false,
  setEnabled: () => undefined,
});

type GalleryContextProviderProps = PropsWithChildren<{
  /** Arrives late, with all other screens that the app does not open with. */
  GalleryScreen: ComponentType<{ onLeave: () => void }>;
}>;

/** Shows the component gallery in place of the app, which starts anew afterwards. */
export function GalleryContextProvider({ GalleryScreen, children }: GalleryContextProviderProps) {
  const [isEnabled, setEnabled] = useState(startsInGallery);
  return (
    <GalleryContext value={{ isEnabled, setEnabled }}>
      {isEnabled ? <GalleryScreen onLeave={() => setEnabled(false)} /> : children}
    </GalleryContext>
  );
}

export const useGalleryContext = () => useContext(GalleryContext);
