import { tGlobal } from '@/core/translations/tGlobal';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { showAlert } from '@/platform/alert';
import { openAppUrl } from '@/platform/openUrl';

const { appMissingAlert, appStoreOpenError } = MobilityTexts;

/** Leads to the operator's app in the store, when the phone doesn't have it. */
export function showAppMissingAlert(operatorName: string, appStoreUri?: string) {
  const { buttons, title, text } = appMissingAlert;
  const store = tGlobal(MobilityTexts.appStore());
  const openStore = () =>
    openAppUrl(appStoreUri!).catch(() =>
      showAlert('', tGlobal(appStoreOpenError.text(store, operatorName)), [
        { text: tGlobal(appStoreOpenError.button), style: 'cancel' },
      ]),
    );
  showAlert(tGlobal(title(operatorName)), tGlobal(text(operatorName)), [
    { text: tGlobal(buttons.cancel), style: 'cancel' },
    ...(appStoreUri ? [{ text: tGlobal(buttons.openAppStore(store)), onPress: openStore }] : []),
  ]);
}
