import { type PropsWithChildren, createContext, useContext } from 'react';

export type MobileTokenStatus =
  | 'loading'
  | 'error'
  | 'success-and-inspectable'
  | 'success-not-inspectable'
  | 'fallback'
  | 'staticQr';

export interface RemoteToken {
  id: string;
  type: 'mobile' | 'travel-card';
  isThisDevice: boolean;
  isInspectable: boolean;
  travelCardId?: string;
}

interface MobileTokenContextState {
  tokens: RemoteToken[];
  mobileTokenStatus: MobileTokenStatus;
  isInspectable: boolean;
  retry: () => void;
  clearTokenAtLogout: () => Promise<void>;
}

export const MobileTokenContext = createContext<MobileTokenContextState | undefined>(undefined);

/** Until the app can hold a travel token, tickets are shown by the code that they came with. */
const withoutToken: MobileTokenContextState = {
  tokens: [],
  mobileTokenStatus: 'staticQr',
  isInspectable: true,
  retry: () => undefined,
  clearTokenAtLogout: async () => undefined,
};

export const MobileTokenContextProvider = ({ children }: PropsWithChildren) => (
  <MobileTokenContext value={withoutToken}>{children}</MobileTokenContext>
);

export function useMobileTokenContext() {
  const state = useContext(MobileTokenContext);
  if (!state) {
    throw new Error('useMobileTokenContextState must be used within a MobileTokenContextProvider');
  }
  return state;
}
