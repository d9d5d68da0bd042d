import { type PropsWithChildren, useState } from 'react';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import type { ParkingViolation } from '@/domain/mobility/types';
import { useGeolocationContext } from '@/features/location/GeolocationContext';
import { isBrowser } from '@/platform/isBrowser';
import { openSettings } from '@/platform/openUrl';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';
import { ScreenContainer } from '../camera/ScreenContainer';
import { ParkingViolationTexts } from './ParkingViolationTexts';
import { SelectGroup } from './SelectGroup';
import { useParkingViolations } from './useParkingViolations';

const { selectViolation: texts, issue } = ParkingViolationTexts;

/** The start of a report: what is wrong with the vehicle. */
export function Root_ParkingViolationsSelectScreen() {
  const { locationIsAvailable, location } = useGeolocationContext();
  const { isLoading, parkingViolationsState, violations } = useParkingViolations();
  const isReady = locationIsAvailable && location && parkingViolationsState === 'success';
  return isReady ? (
    <ViolationChoice violations={violations} />
  ) : (
    <Page isLoading={isLoading}>
      <Issue />
    </Page>
  );
}

/** Its ticks go with the list that they belong to. */
function ViolationChoice({ violations }: { violations: ParkingViolation[] }) {
  const { t } = useTranslation();
  const { interactive, background } = useThemeContext().theme.color;
  const [selectedViolations, setSelectedViolations] = useState<ParkingViolation[]>([]);
  const describe = ({ code }: ParkingViolation) => t(texts.violationDescription(code));
  return (
    <Page onNext={() => openRoute('Root_ParkingViolationsPhotoScreen', { selectedViolations })}>
      <SelectGroup
        mode="checkbox"
        items={violations}
        onSelect={setSelectedViolations}
        keyExtractor={({ code }) => `violation${code}`}
        generateAccessibilityLabel={describe}
        renderItem={(violation, selected) => (
          <ThemeText color={selected ? interactive[2].active : background.neutral[0]}>
            {describe(violation)}
          </ThemeText>
        )}
      />
    </Page>
  );
}

type PageProps = PropsWithChildren<{ isLoading?: boolean; onNext?: () => void }>;

function Page({ isLoading, onNext, children }: PageProps) {
  const { t } = useTranslation();
  return (
    <ScreenContainer
      title={t(texts.title)}
      leftHeaderButton={{ type: 'close' }}
      isLoading={isLoading}
      buttons={
        <Button expanded text={t(texts.nextButton)} onPress={onNext} disabled={!onNext} testID="nextButton" />
      }
    >
      {children}
    </ScreenContainer>
  );
}

/** Why a report can't be started. */
function Issue() {
  const { t } = useTranslation();
  const { status, location, requestLocationPermission } = useGeolocationContext();
  if (status === 'denied' || status === 'blocked') {
    const { title, message, action } = issue.positionNotGranted;
    return (
      <MessageInfoBox
        type="warning"
        title={t(title)}
        message={t(message)}
        onPressConfig={{ text: t(action), action: isBrowser ? requestLocationPermission : openSettings }}
      />
    );
  }
  const isPositionMissing = status === 'granted' && !location;
  const { title, message } = isPositionMissing ? issue.noLocation : issue.general;
  return (
    <MessageInfoBox type={isPositionMissing ? 'warning' : 'error'} title={t(title)} message={t(message)} />
  );
}
