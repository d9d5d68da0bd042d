import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import type { NearestStopPlaceNode, StopPlace } from '@/domain/transit/callTypes';
import { getSituationOrNoticeA11yLabel } from '@/domain/transit/situations/messageTypes';
import { SituationOrNoticeIcon } from '@/domain/transit/situations/SituationOrNoticeIcon';
import { isSituationValidAtDate } from '@/domain/transit/situations/situations';
import { useHumanizeDistance } from '@/features/location/useHumanizeDistance';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { getTranslatedModeName, getTransportModeSvg } from '@/ui/components/transportModes';
import { StyleSheet } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

interface StopPlaceItemProps {
  stopPlaceNode: NearestStopPlaceNode;
  onPress: (place: StopPlace) => void;
  testID: string;
}

export function StopPlaceItem({ stopPlaceNode: { place, distance }, onPress, testID }: StopPlaceItemProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const distanceText = useHumanizeDistance(distance);
  if (!place) return null;

  const description = place.description || t(DeparturesTexts.stopPlaceList.stopPlace);
  const situations = (place.quays ?? []).flatMap((quay) => quay.situations.filter(isSituationValidAtDate()));
  const modes = place.transportMode ?? [];
  const label = [
    place.name,
    description,
    distanceText,
    getSituationOrNoticeA11yLabel(situations, [], false, t),
    modes.map((mode) => t(getTranslatedModeName(mode))).join(','),
  ]
    .filter(Boolean)
    .join(',');

  return (
    <Section>
      <GenericClickableSectionItem
        accessible
        accessibilityRole="button"
        accessibilityLabel={label}
        accessibilityHint={t(DeparturesTexts.stopPlaceList.a11yStopPlaceItemHint)}
        onPress={() => onPress(place)}
      >
        <View style={styles.row} testID={testID}>
          <View style={styles.texts}>
            <ThemeText typography="heading__component" testID={`${testID}Name`}>
              {place.name}
            </ThemeText>
            <ThemeText typography="body__secondary">{description}</ThemeText>
            {distanceText ? (
              <ThemeText typography="body__secondary" color="secondary">
                {distanceText}
              </ThemeText>
            ) : null}
          </View>
          <SituationOrNoticeIcon situations={situations} />
          {modes.map((mode) => (
            <ThemeIcon key={mode} svg={getTransportModeSvg(mode).svg} size="large" />
          ))}
        </View>
      </GenericClickableSectionItem>
    </Section>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
  texts: { flex: 1 },
}));
