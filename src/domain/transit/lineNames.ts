import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import type { Language, TranslatedText } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { isDefined } from '@/core/utils/isDefined';
import type { DestinationDisplay } from '@/features/favorites/types';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import type { EstimatedCall } from './callTypes';
import { CancelledDepartureTexts } from './CancelledDepartureTexts';
import { getTimeA11yLabel } from './timeLabel';
import type { Leg, LegLine } from './tripTypes';

type Translate = (text: TranslatedText) => string;

/** Whether the line runs on demand. */
export const isLineFlexibleTransport = (line?: Pick<LegLine, 'flexibleLineType'>) => !!line?.flexibleLineType;

export const getPublicCodeFromLeg = (leg: Leg) => leg.line?.publicCode ?? '';

/** "3 Sentrum via Torget"; the number alone for a line on demand. */
export function getLineName(t: Translate, { line, fromEstimatedCall }: Leg) {
  const name = formatDestinationDisplay(t, fromEstimatedCall?.destinationDisplay) || line?.name || '';
  if (!line?.publicCode) return name;
  return isLineFlexibleTransport(line) ? line.publicCode : `${line.publicCode} ${name}`;
}

/** For the ear: "Linje 3, Sentrum." */
export function getLineA11yLabel(
  destinationDisplay: DestinationDisplay | undefined,
  publicCode: string | undefined,
  t: Translate,
) {
  const destination = formatDestinationDisplay(t, destinationDisplay);
  const line = publicCode ? `${t(dictionary.travel.line)} ${publicCode},` : '';
  return `${line} ${destination ? `${destination}.` : ''}`;
}

/** For the ear: whether it is cancelled, the line, when it leaves and, if it is late, when it should have left. */
export const getLineAndTimeA11yLabel = (
  call: Pick<
    EstimatedCall,
    'cancellation' | 'destinationDisplay' | 'realtime' | 'aimedDepartureTime' | 'expectedDepartureTime'
  >,
  publicCode: string | undefined,
  t: Translate,
  language: Language,
) =>
  [
    call.cancellation ? t(CancelledDepartureTexts.message) : undefined,
    getLineA11yLabel(call.destinationDisplay, publicCode, t),
    getTimeA11yLabel(call, t, language),
  ]
    .filter(isDefined)
    .join(screenReaderPause);
