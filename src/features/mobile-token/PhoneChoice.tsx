import { useTranslation } from '@/core/translations/commons';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import type { RemoteToken } from '@/domain/mobile-token/types';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { RadioGroupSection } from '@/ui/components/RadioGroupSection';
import { useThemeContext } from '@/ui/theme';
import { getDeviceNameWithUnitInfo } from './getDeviceNameWithUnitInfo';
import { TravelTokenTexts } from './TravelTokenTexts';

interface PhoneChoiceProps {
  selected?: RemoteToken;
  onSelect: (token: RemoteToken) => void;
}

const { radioBox, noMobileToken } = TravelTokenTexts.toggleToken;

/** The phones on which the traveller is logged in. */
export function PhoneChoice({ selected, onSelect }: PhoneChoiceProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const phones = useMobileTokenContext().tokens.filter(({ type }) => type === 'mobile');
  if (phones.length === 0) return <MessageInfoBox type="warning" message={t(noMobileToken)} />;
  return (
    <>
      <ContentHeading text={t(radioBox.phone.selection.heading)} color={theme.color.background.accent[0]} />
      <RadioGroupSection
        items={phones}
        keyExtractor={({ id }) => id}
        itemToText={(token) => getDeviceNameWithUnitInfo(t, token)}
        selected={selected}
        onSelect={onSelect}
      />
    </>
  );
}
