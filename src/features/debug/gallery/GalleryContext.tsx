import { type PropsWithChildren, createContext, useContext, useState } from 'react';

interface GalleryContextState {
  isEnabled: boolean;
  setEnabled: (isEnabled: boolean) => void;
}

const GalleryContext = createContext<GalleryContextState>({
  isEnabled: false,
  setEnabled: () => undefined,
});

/** Whether the component gallery stands in place of the app. */
export function GalleryContextProvider({ children }: PropsWithChildren) {
  const [isEnabled, setEnabled] = useState(false);
  return <GalleryContext value={{ isEnabled, setEnabled }}>{children}</GalleryContext>;
}

export const useGalleryContext = () => useContext(GalleryContext);
