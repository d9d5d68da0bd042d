import { Fragment } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import type { Quay } from '@/domain/transit/callTypes';
import { getSituationSummary, isSituationValidAtDate } from '@/domain/transit/situations/situations';
import { SituationSectionItem } from '@/domain/transit/situations/SituationSectionItem';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import { SectionSeparator } from '@/ui/components/sections/SectionSeparator';
import { ThemeText } from '@/ui/components/ThemeText';
import { getQuayName } from '@/ui/components/transportModes';
import { StyleSheet } from '@/ui/theme';
import { ExpandLess, ExpandMore } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

interface QuayHeaderProps {
  quay: Quay;
  isFolded: boolean;
  onPress: () => void;
  /** When the traveller wants to leave; now, unless given. */
  searchDate?: string;
  testID: string;
}

const texts = DeparturesTexts.quaySection;

/** Names a quay, folds its departures in and out, and tells what is up there. */
export function QuayHeader({ quay, isFolded, onPress, searchDate, testID }: QuayHeaderProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const situations = quay.situations
    .filter(isSituationValidAtDate(searchDate))
    .filter((situation) => getSituationSummary(situation, language));
  return (
    <View style={styles.top} testID={testID}>
      <GenericClickableSectionItem
        radius={isFolded ? 'top-bottom' : 'top'}
        onPress={onPress}
        accessibilityRole="button"
        accessibilityState={{ expanded: !isFolded }}
        accessibilityHint={t(isFolded ? texts.a11yExpand : texts.a11yMinimize)}
      >
        <View style={styles.row} testID={`${testID}HideAction`}>
          <View style={styles.names}>
            <ThemeText typography="body__secondary--bold" color="secondary" testID={`${testID}Name`}>
              {getQuayName(quay)}
            </ThemeText>
            {quay.description ? (
              <ThemeText typography="body__secondary" color="secondary" testID={`${testID}Description`}>
                {quay.description}
              </ThemeText>
            ) : null}
          </View>
          <ThemeIcon svg={isFolded ? ExpandMore : ExpandLess} />
        </View>
      </GenericClickableSectionItem>
      {isFolded
        ? null
        : situations.map((situation) => (
            <Fragment key={situation.id}>
              <SectionSeparator />
              <SituationSectionItem situation={situation} />
            </Fragment>
          ))}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  top: { marginTop: spacing.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium },
  names: { flex: 1 },
}));
