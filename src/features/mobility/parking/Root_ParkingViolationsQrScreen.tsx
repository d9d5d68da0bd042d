import type { StackScreenProps } from '@react-navigation/stack';
import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import { lookupVehicleByQr } from '@/domain/mobility/mobilityApi';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { useThemeContext } from '@/ui/theme';
import { Camera } from '../camera/Camera';
import { getThemeColor } from '../camera/getThemeColor';
import { ScreenContainer } from '../camera/ScreenContainer';
import { useOneAtATime } from '../camera/useOneAtATime';
import { usePermissions } from '../camera/usePermissions';
import { ParkingViolationTexts } from './ParkingViolationTexts';
import { type ProviderChoice, SelectProviderBottomSheet } from './SelectProviderBottomSheet';
import { useParkingViolations } from './useParkingViolations';
import { useSendParkingReport } from './useSendParkingReport';
import { VehicleLookupConfirmationBottomSheet } from './VehicleLookupConfirmationBottomSheet';

type Props = StackScreenProps<RootRouteParams, 'Root_ParkingViolationsQrScreen'>;

/** "found" holds as long as the sheet about the scanned code is open. */
type Step = 'scanning' | 'lookingUp' | 'found' | 'sending' | 'failed';

const { qr: texts, selectProvider, issue } = ParkingViolationTexts;

/** Finds out whose vehicle it is, by its code or by asking, and sends the report. */
export function Root_ParkingViolationsQrScreen({ navigation, route }: Props) {
  const { t } = useTranslation();
  const themeColor = getThemeColor(useThemeContext().theme);
  const isFocusedAndActive = useIsFocusedAndActive();
  const permission = usePermissions();
  const { isLoading, providers, coordinates } = useParkingViolations();
  const sendReport = useSendParkingReport();
  const { open, close, isOpen } = useBottomSheetContext();
  const buttonRef = useRef<View>(null);
  const [step, setStep] = useState<Step>('scanning');
  const isBusy = step === 'lookingUp' || step === 'sending' || (step === 'found' && isOpen());

  const send = async (providerId?: number, qr?: string) => {
    setStep('sending');
    close();
    try {
      await sendReport({ ...route.params, coordinates, providerId, qr });
      const providerName = providers.find(({ id }) => id === providerId)?.name;
      if (navigation.isFocused()) openRoute('Root_ParkingViolationsConfirmationScreen', { providerName });
      setStep('scanning');
    } catch (error) {
      console.warn('Failed to send the parking report', error);
      setStep('failed');
    }
  };

  const askForProvider = (qr?: string) => {
    const choices: ProviderChoice[] = [...providers, { name: t(selectProvider.unknownProvider) }];
    open(
      () => (
        <SelectProviderBottomSheet
          providers={choices}
          qrScanFailed={qr !== undefined}
          onSelect={({ id }) => send(id, qr)}
        />
      ),
      buttonRef,
    );
  };

  const lookUp = useOneAtATime(async (qr: string) => {
    // Behind an open sheet the camera goes on.
    if (isOpen()) return;
    setStep('lookingUp');
    const vehicle = await lookupVehicleByQr({ qr }).catch((error) => {
      console.warn('Failed to look the code up', error);
      return undefined;
    });
    // The traveller may have gone back meanwhile.
    if (!navigation.isFocused()) return setStep('scanning');

    setStep('found');
    const provider = providers.find(({ id }) => id === vehicle?.provider_id);
    if (!vehicle || !provider) return askForProvider(qr);
    open(() => (
      <VehicleLookupConfirmationBottomSheet
        provider={provider}
        vehicleId={vehicle.vehicle_id}
        onReportSubmit={(providerId) => send(providerId, qr)}
      />
    ));
  });

  return (
    <ScreenContainer
      title={t(texts.title)}
      secondaryText={t(texts.instructions)}
      leftHeaderButton={isBusy ? undefined : { type: 'back', withIcon: true }}
      isLoading={isLoading || isBusy}
      buttons={
        <Button
          ref={buttonRef}
          expanded
          mode="secondary"
          backgroundColor={themeColor}
          text={t(texts.scanningNotPossible)}
          disabled={step === 'failed'}
          onPress={() => {
            setStep('scanning');
            askForProvider();
          }}
          testID="scanningNotPossibleButton"
        />
      }
    >
      {step === 'failed' ? (
        <MessageInfoBox
          type="error"
          title={t(issue.sendReport.title)}
          message={t(issue.sendReport.message)}
          a11yLiveRegion="polite"
        />
      ) : null}
      {isFocusedAndActive && step !== 'failed' ? (
        <Camera mode="qr" permission={permission} onCapture={lookUp} />
      ) : null}
    </ScreenContainer>
  );
}
