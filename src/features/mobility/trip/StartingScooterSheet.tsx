import { useTranslation } from '@/core/translations/commons';
import { FormFactor } from '@/domain/mobility/enums';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import { useRide } from '@/domain/mobility/useRide';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { HelpButton } from '../scooter/HelpButton';
import { MobilitySheet } from '../sheets/MobilitySheet';

interface Props {
  onClose: () => void;
  navigateSupportCallback: () => void;
}

/** A trip that was asked for, while nobody can tell whether it has begun. */
export function StartingScooterSheet({ onClose, navigateSupportCallback }: Props) {
  const { t } = useTranslation();
  const { mayHaveStarted, notStarted } = MobilityTexts.trip;
  const isStarting = useRide() !== undefined;
  return (
    <MobilitySheet
      title={t(MobilityTexts.formFactor(FormFactor.Scooter))}
      onClose={onClose}
      maxHeightValue={0.7}
      footer={<HelpButton onPress={navigateSupportCallback} />}
    >
      <MessageInfoBox
        type={isStarting ? 'warning' : 'info'}
        message={t(isStarting ? mayHaveStarted : notStarted)}
        a11yLiveRegion="polite"
      />
    </MobilitySheet>
  );
}
