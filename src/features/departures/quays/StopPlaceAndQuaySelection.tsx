import { ScrollView, View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import type { Quay, StopPlace } from '@/domain/transit/callTypes';
import { Button } from '@/ui/components/Button';
import { Spinner } from '@/ui/components/Spinner';
import { getQuayName } from '@/ui/components/transportModes';
import { StyleSheet, useThemeContext } from '@/ui/theme';

interface StopPlaceAndQuaySelectionProps {
  place: StopPlace;
  selectedQuay?: Quay;
  /** Without an id for all quays. */
  onPress: (quayId?: string) => void;
}

const texts = DeparturesTexts.quayChips;

/** Chooses between all quays of a stop place and each of them. */
export function StopPlaceAndQuaySelection({ place, selectedQuay, onPress }: StopPlaceAndQuaySelectionProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  if (!place.quays) return <Spinner size="large" style={styles.loading} />;

  return (
    <View style={styles.band}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
        <QuayChip
          text={t(texts.allStops)}
          hint={t(texts.a11yAllStopsHint)}
          isActive={!selectedQuay}
          onPress={() => onPress()}
          testID="allStopsSelectionButton"
        />
        {place.quays.map((quay) => {
          const name = getQuayName(quay) ?? '';
          return (
            <QuayChip
              key={quay.id}
              text={name}
              hint={t(texts.a11yHint) + name}
              isActive={quay.id === selectedQuay?.id}
              onPress={() => onPress(quay.id)}
              testID="quaySelectionButton"
            />
          );
        })}
      </ScrollView>
    </View>
  );
}

interface QuayChipProps {
  text: string;
  hint: string;
  isActive: boolean;
  onPress: () => void;
  testID: string;
}

function QuayChip({ text, hint, isActive, onPress, testID }: QuayChipProps) {
  const { color } = useThemeContext().theme;
  return (
    <Button
      type="small"
      text={text}
      active={isActive}
      interactiveColor={color.interactive[2]}
      onPress={onPress}
      accessibilityState={{ selected: isActive }}
      accessibilityHint={hint}
      testID={testID}
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  band: { backgroundColor: color.background.accent[0].background },
  chips: { gap: spacing.small, paddingHorizontal: spacing.medium, paddingBottom: spacing.medium },
  loading: { margin: spacing.medium },
}));
