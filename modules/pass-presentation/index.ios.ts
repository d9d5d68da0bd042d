import { requireNativeModule } from 'expo';

interface PassPresentationBridge {
  requestAutomaticPassPresentationSuppression(): Promise<void>;
  endAutomaticPassPresentationSuppression(): Promise<void>;
}

const bridge = requireNativeModule<PassPresentationBridge>('PassPresentationBridge');

/** Near a card reader an iPhone brings up its wallet by itself. Keeps it away, and returns what ends that. */
export function keepWalletAway() {
  void bridge.requestAutomaticPassPresentationSuppression();
  return () => void bridge.endAutomaticPassPresentationSuppression();
}
