import { ScrollView } from 'react-native';
import { Mode } from '@/core/journey-planner/enums';
import { type TranslatedText, useTranslation } from '@/core/translations/commons';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { secondsToDuration, secondsToDurationShort } from '@/core/utils/durations';
import type { TripPattern } from '@/domain/transit/tripTypes';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { Button } from '@/ui/components/Button';
import { getTransportModeSvg } from '@/ui/components/transportModes';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ArrowRight } from '@/ui/theme/icons/navigation';

interface NonTransitResultsProps {
  tripPatterns: TripPattern[];
  onDetailsPressed: (
    tripPattern: TripPattern,
    options: { analyticsMetadata: { mode: Mode | undefined; duration: string } },
  ) => void;
}

/** How long the way takes on foot and by bicycle, side by side. */
export function NonTransitResults({ tripPatterns, onDetailsPressed }: NonTransitResultsProps) {
  const { t, language } = useTranslation();
  const { theme } = useThemeContext();
  const styles = useStyles();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.buttons}
    >
      {tripPatterns.map((tripPattern, index) => {
        const { mode, modeText } = getMode(tripPattern, t);
        const duration = secondsToDurationShort(tripPattern.duration, language);
        return (
          <Button
            key={index}
            {...accessibilityProps({
              role: 'button',
              label: `${modeText} ${secondsToDuration(tripPattern.duration, language)}`,
            })}
            type="small"
            text={`${modeText} ${duration}`}
            leftIcon={{ svg: getTransportModeSvg(mode).svg }}
            rightIcon={{ svg: ArrowRight }}
            interactiveColor={theme.color.interactive[2]}
            onPress={() => onDetailsPressed(tripPattern, { analyticsMetadata: { mode, duration } })}
            testID={hasRentedBike(tripPattern) ? 'rentalResult' : `${mode}Result`}
          />
        );
      })}
    </ScrollView>
  );
}

const hasRentedBike = ({ legs }: Pick<TripPattern, 'legs'>) => legs.some(({ rentedBike }) => rentedBike);

/** How one travels, in a word. */
export function getMode(tripPattern: Pick<TripPattern, 'legs'>, t: (text: TranslatedText) => string) {
  const { foot, bicycle, bikeRental, unknown } = TripSearchTexts.nonTransit;
  // One walks to a city bike and from it.
  if (hasRentedBike(tripPattern)) return { mode: Mode.Bicycle, modeText: t(bikeRental) };
  const mode = tripPattern.legs[0]?.mode;
  const name = mode === Mode.Foot ? foot : mode === Mode.Bicycle ? bicycle : unknown;
  return { mode, modeText: t(name) };
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  /** As wide as the screen, so that the buttons scroll from edge to edge. */
  row: { flexGrow: 0, marginHorizontal: -spacing.medium },
  buttons: { gap: spacing.small, paddingHorizontal: spacing.medium },
}));
