/*
 * Draws what lies between two legs: a notice about a connection to the next line, or the time
 * spent waiting. Both sections share a wrapper that continues the trip line in a neutral colour,
 * since the traveller is not on a vehicle there. Durations arrive in seconds and are put into
 * words in the user's language.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { secondsToDuration } from '@/core/utils/durations';
import { TripLegDecoration } from '@/domain/transit/leg-line/TripLegDecoration';
import { TripRow } from '@/domain/transit/leg-line/TripRow';
import { timeIsShort } from '@/domain/transit/legTimes';
import type { Interchange } from '@/domain/transit/tripTypes';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { ThemeText } from '@/ui/components/ThemeText';
import { useTransportColor } from '@/ui/components/transportModes';
import { Time } from '@/ui/theme/icons/time';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import type { InterchangeDetails } from './nextLeg';

/**
 * Passing no mode asks for the colour that belongs to none, which keeps this stretch apart from
 * the coloured legs. It calls a hook, so it may only be used while rendering.
 */
const useNeutralColor = () => useTransportColor(undefined).secondary.background;

const BetweenLegs = ({ children }: PropsWithChildren) => (
  <View>
    <TripLegDecoration color={useNeutralColor()} />
    {children}
  </View>
);

interface InterchangeSectionProps {
  /** Of the line that the traveller comes with. */
  publicCode: string;
  interchange: Interchange;
  interchangeDetails: InterchangeDetails;
}

/** The next vehicle waits, or is the same one under another number. */
export function InterchangeSection({ publicCode, interchange, interchangeDetails }: InterchangeSectionProps) {
  const { t, language } = useTranslation();
  const { messages } = TripDetailsTexts;
  const { publicCode: nextCode, fromPlace } = interchangeDetails;
  // A missing maximum wait counts as 0, which leaves out the sentence about waiting.
  const { staySeated, maximumWaitTime = 0 } = interchange;

  const getMessage = () => {
    // Checked first, so an empty code wins even when the traveller stays seated: the other two
    // messages both name the line being left and would have a gap.
    if (!publicCode) return messages.interchangeWithUnknownFromPublicCode(nextCode, fromPlace);
    return staySeated
      ? messages.lineChangeStaySeated(publicCode, nextCode)
      : messages.interchange(publicCode, nextCode, fromPlace);
  };
  // False unless the limit is above zero, and then nothing is appended. With 120 seconds, a second
  // sentence giving that duration follows the first after a space.
  const waitMessage =
    maximumWaitTime > 0 && messages.interchangeMaxWait(secondsToDuration(maximumWaitTime, language));
  return (
    <BetweenLegs>
      <TripRow accessible={false}>
        <MessageInfoBox type="info" message={t(getMessage()) + (waitMessage ? ` ${t(waitMessage)}` : '')} />
      </TripRow>
    </BetweenLegs>
  );
}

/** How long the traveller stands at a stop. */
export function WaitSection({ waitTimeInSeconds }: { waitTimeInSeconds: number }) {
  // The notice about a short wait comes on top of the row with the duration and does not replace
  // it, so the length of the wait is shown in both cases.
  const { t, language } = useTranslation();
  const { label, messages } = TripDetailsTexts.trip.leg.wait;
  return (
    <BetweenLegs>
      {timeIsShort(waitTimeInSeconds) ? (
        <TripRow accessible={false}>
          <MessageInfoBox type="info" message={t(messages.shortTime)} />
        </TripRow>
      ) : null}
      <TripRow rowLabel={<ThemeIcon svg={Time} color={useNeutralColor()} />}>
        <ThemeText typography="body__secondary" color="secondary">
          {t(label(secondsToDuration(waitTimeInSeconds, language)))}
        </ThemeText>
      </TripRow>
    </BetweenLegs>
  );
}
