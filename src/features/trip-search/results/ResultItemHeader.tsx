import { View } from 'react-native';
import { Mode } from '@/core/journey-planner/enums';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { secondsToDurationShort } from '@/core/utils/durations';
import { isLineFlexibleTransport } from '@/domain/transit/lineNames';
import { getNoticesForLeg } from '@/domain/transit/notices';
import { SituationOrNoticeIcon } from '@/domain/transit/situations/SituationOrNoticeIcon';
import type { TripPattern } from '@/domain/transit/tripTypes';
import { AccessibleText } from '@/ui/components/AccessibleText';
import { ThemeText } from '@/ui/components/ThemeText';
import { getQuayName, getTranslatedModeName } from '@/ui/components/transportModes';
import { StyleSheet } from '@/ui/theme';
import { RailReplacementBusMessage } from './RailReplacementBusMessage';

const texts = TripSearchTexts.results.resultItem;

/** Where to get on, and how long it takes. */
export function ResultItemHeader({ tripPattern }: { tripPattern: TripPattern }) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <ThemeText typography="body__secondary--bold" style={styles.title} testID="resultDeparturePlace">
        {getTitle(tripPattern, t)}
      </ThemeText>
      <AccessibleText
        typography="body__secondary"
        prefix={t(texts.header.totalDuration)}
        testID="resultDuration"
      >
        {secondsToDurationShort(tripPattern.duration, language)}
      </AccessibleText>
      <RailReplacementBusMessage tripPattern={tripPattern} />
      <SituationOrNoticeIcon
        situations={tripPattern.legs.flatMap(({ situations }) => situations)}
        notices={tripPattern.legs.flatMap(getNoticesForLeg)}
        accessibilityLabel={t(texts.hasSituationsTip)}
        style={styles.icon}
      />
    </View>
  );
}

export function getTitle({ legs: [first, second] }: TripPattern, t: (text: TranslatedText) => string) {
  if (!first) return '';
  const isWalkToStop = first.mode === Mode.Foot && !!second;
  const { mode, line, fromPlace } = isWalkToStop ? second : first;
  const modeName = t(getTranslatedModeName(mode));

  const isWalkAlone = first.mode === Mode.Foot && !second;
  const placeName = isWalkAlone ? fromPlace.name : getQuayName(fromPlace.quay);
  if (placeName) return t(texts.header.title(modeName, placeName));
  const publicCode = fromPlace.quay?.publicCode || line?.publicCode;
  return isLineFlexibleTransport(line) && publicCode
    ? t(texts.header.flexTransportTitle(publicCode))
    : modeName;
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginRight: spacing.medium },
  icon: { marginLeft: spacing.small },
}));
