/*
 * Reads a QR code, asks the server what it belongs to, and leaves the result in the map context
 * before going back. The step decides what is seen: the camera while scanning, a loading page
 * while looking up, and neither once done. A failed lookup and an asset without a sheet end alike,
 * in an alert whose button goes back.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { MapTexts } from '@/core/translations/MapTexts';
import { useIsFocusedAndActive } from '@/core/utils/useIsFocusedAndActive';
import { useMapContext } from '@/domain/mobility/MapContext';
import { getAssetFromQrCode } from '@/domain/mobility/mobilityApi';
import { getCurrentCoordinatesGlobal } from '@/features/location/GeolocationContext';
import { showAlert } from '@/platform/alert';
import { ParkingViolationTexts } from '../parking/ParkingViolationTexts';
import { Camera } from './Camera';
import { findAssetSheet } from './findAssetSheet';
import { ScreenContainer } from './ScreenContainer';
import { useOneAtATime } from './useOneAtATime';
import { usePermissions } from './usePermissions';

type Props = StackScreenProps<RootRouteParams, 'Root_ScanQrCodeScreen'>;

const { title, description, ok } = MapTexts.qr.notFound;

/** Finds the vehicle or station that a code stands on, and lets the map show it. */
export function Root_ScanQrCodeScreen({ navigation }: Props) {
  const { t, language } = useTranslation();
  const isFocusedAndActive = useIsFocusedAndActive();
  const permission = usePermissions();
  const { setBottomSheetToAutoSelect, setBottomSheetCurrentlyAutoSelected } = useMapContext();
  const [step, setStep] = useState<'scanning' | 'lookingUp' | 'done'>('scanning');

  const findSheet = async (qrCodeUrl: string) => {
    // Without a known position the lookup still goes ahead, with 0 for both latitude and
    // longitude.
    const { latitude, longitude } = getCurrentCoordinatesGlobal() ?? { latitude: 0, longitude: 0 };
    return findAssetSheet(await getAssetFromQrCode({ qrCodeUrl, latitude, longitude }, language));
  };

  // The camera may report the same code many times, and calls made during a lookup are dropped.
  const lookUp = useOneAtATime(async (code: string) => {
    setStep('lookingUp');
    // A rejection becomes undefined here, so that everything below has one case for "nothing to
    // open".
    const sheet = await findSheet(code).catch((error) => {
      console.warn('Failed to look the code up', error);
      return undefined;
    });
    // The traveller may have gone back meanwhile.
    if (!navigation.isFocused()) return setStep('scanning');
    // The alert isn't waited for, so lookUp accepts codes again while it is open. This step keeps
    // the camera away meanwhile, and so prevents a second alert.
    setStep('done');
    // Set before going back, so that the request is ready when the map appears. Undefined clears
    // an earlier request.
    setBottomSheetToAutoSelect(sheet);
    if (sheet) return navigation.goBack();
    setBottomSheetCurrentlyAutoSelected(undefined);
    showAlert(t(title), t(description), [{ text: t(ok), onPress: navigation.goBack }]);
  });

  return (
    <ScreenContainer
      title={t(ParkingViolationTexts.qr.title)}
      leftHeaderButton={step === 'lookingUp' ? undefined : { type: 'close', withIcon: true }}
      isLoading={step === 'lookingUp'}
    >
      {isFocusedAndActive && step === 'scanning' ? (
        <Camera mode="qr" permission={permission} onCapture={lookUp} />
      ) : null}
    </ScreenContainer>
  );
}
