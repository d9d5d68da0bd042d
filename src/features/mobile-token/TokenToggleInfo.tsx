import { useTranslation } from '@/core/translations/commons';
import { formatToShortDateWithYear, formatToVerboseFullDate } from '@/core/utils/dates';
import { useClockReading } from '@/core/utils/useClockReading';
import { useTokenToggleDetailsQuery } from '@/domain/mobile-token/useTokenToggleDetailsQuery';
import { MessageInfoText } from '@/ui/components/MessageInfoText';
import { Spinner } from '@/ui/components/Spinner';
import type { ContrastColor } from '@/ui/theme';
import { TravelTokenTexts } from './TravelTokenTexts';

const { zeroToggleCountLeftInfo, oneToggleCountLeftInfo, toggleCountLimitInfo } =
  TravelTokenTexts.travelToken;

/** How often the traveller can still switch this month. */
export function TokenToggleInfo({ textColor }: { textColor?: ContrastColor }) {
  const { t, language } = useTranslation();
  const { data } = useTokenToggleDetailsQuery();
  const date = useClockReading(getFirstOfNextMonth);
  if (!data) return <Spinner />;

  const { toggleLimit = 0 } = data;
  const { type, getText } = describe(toggleLimit);
  return (
    <MessageInfoText
      type={type}
      message={t(getText(formatToShortDateWithYear(date, language)))}
      a11yLabel={t(getText(formatToVerboseFullDate(date, language)))}
      textColor={textColor}
    />
  );
}

function describe(toggleLimit: number) {
  if (toggleLimit === 0) return { type: 'error', getText: zeroToggleCountLeftInfo } as const;
  if (toggleLimit === 1) return { type: 'warning', getText: oneToggleCountLeftInfo } as const;
  return { type: 'info', getText: (date: string) => toggleCountLimitInfo(toggleLimit, date) } as const;
}

/** By the phone's calendar. Noon in Greenwich is the same day in Oslo. */
export const getFirstOfNextMonth = (now = new Date()) =>
  new Date(Date.UTC(now.getFullYear(), now.getMonth() + 1, 1, 12)).toISOString();
