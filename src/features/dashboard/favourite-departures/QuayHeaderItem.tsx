import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import type { Quay } from '@/domain/transit/callTypes';
import { SituationMessageBox } from '@/domain/transit/situations/SituationMessageBox';
import { isSituationValidAtDate } from '@/domain/transit/situations/situations';
import { WalkingDistance } from '@/features/departures/WalkingDistance';
import { useHumanizeDistance } from '@/features/location/useHumanizeDistance';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { getQuayName } from '@/ui/components/transportModes';
import { StyleSheet } from '@/ui/theme';

type QuayHeaderItemProps = SectionItemProps & {
  quay: Quay;
  /** Metres. */
  distance?: number;
  searchDate: string;
  testID: string;
};

const texts = DeparturesTexts.results.quayResult.platformHeader;

/** Names a quay, and tells how far it is and what is up there. */
export function QuayHeaderItem({ quay, distance, searchDate, testID, ...props }: QuayHeaderItemProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { name, publicCode, situations } = quay;
  const distanceText = useHumanizeDistance(distance);
  const label = [
    t(publicCode ? texts.accessibilityLabel(name, publicCode) : texts.accessibilityLabelNoPublicCode(name)),
    distanceText ? t(texts.distance.label(distanceText)) : '',
    screenReaderPause,
  ].join(' ');
  return (
    <GenericSectionItem {...props}>
      <View style={styles.content}>
        <View {...accessibilityProps({ isGrouped: true, role: 'header', label })} style={styles.header}>
          <ThemeText typography="body__primary--bold" style={styles.name} testID={`${testID}Title`}>
            {getQuayName(quay)}
          </ThemeText>
          <WalkingDistance distance={distance} />
        </View>
        {situations.filter(isSituationValidAtDate(searchDate)).map((situation) => (
          <SituationMessageBox key={situation.id} situation={situation} />
        ))}
      </View>
    </GenericSectionItem>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { flex: 1, gap: spacing.medium },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  name: { flex: 1 },
}));
