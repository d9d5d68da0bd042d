import { type ReactNode, type RefObject, memo, useRef } from 'react';
import { View } from 'react-native';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { FavoriteDeparturesTexts } from '@/core/translations/FavoriteDeparturesTexts';
import { useTranslation } from '@/core/translations/commons';
import { useClockReading } from '@/core/utils/useClockReading';
import { destinationDisplaysAreEqual } from '@/features/favorites/favoriteDepartures';
import { getFavoriteIcon } from '@/features/favorites/getFavoriteIcon';
import type { FavoriteDeparture } from '@/features/favorites/types';
import { getLineA11yLabel } from '@/features/trip-search/lineNames';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { GenericClickableSectionItem } from '@/ui/components/sections/GenericClickableSectionItem';
import type { RowRadius } from '@/ui/components/sections/useSectionItem';
import { StyleSheet } from '@/ui/theme';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import type { EstimatedCall, StopPlacesMode } from '../types';
import { DepartureTime } from './DepartureTime';
import { EstimatedCallInfo } from './EstimatedCallInfo';
import { getLineAndTimeA11yLabel, getMsgTypeForEstimatedCall } from './estimatedCalls';

export interface EstimatedCallItemProps {
  departure: EstimatedCall;
  mode: StopPlacesMode;
  existingFavorite?: FavoriteDeparture;
  onPressDetails: (departure: EstimatedCall) => void;
  onPressFavorite: (
    departure: EstimatedCall,
    existingFavorite: FavoriteDeparture | undefined,
    pressedRef: RefObject<View | null>,
  ) => void;
  radius?: RowRadius;
}

/**
 * One departure. Each half minute all of them arrive anew, most of them as they were: only those that look
 * different are drawn again. What changes with the clock follows it by itself.
 */
export const EstimatedCallItem = memo(
  (props: EstimatedCallItemProps) =>
    props.mode === 'Favourite' ? <LineToChoose {...props} /> : <Departure {...props} />,
  looksTheSame,
);

function looksTheSame(previous: EstimatedCallItemProps, next: EstimatedCallItemProps) {
  const [before, after] = [previous.departure, next.departure];
  return (
    before.situations.length === after.situations.length &&
    before.expectedDepartureTime === after.expectedDepartureTime &&
    before.realtime === after.realtime &&
    before.cancellation === after.cancellation &&
    destinationDisplaysAreEqual(before.destinationDisplay, after.destinationDisplay) &&
    previous.existingFavorite?.id === next.existingFavorite?.id &&
    previous.radius === next.radius
  );
}

function Departure({ departure, onPressDetails, radius }: EstimatedCallItemProps) {
  const { t, language } = useTranslation();
  const messageType = useClockReading(() => getMsgTypeForEstimatedCall(departure));
  const label = useClockReading(() => getLineAndTimeA11yLabel(departure, t, language));
  return (
    <Row
      label={label}
      hint={t(DeparturesTexts.a11yViewDepartureDetailsHint)}
      onPress={() => onPressDetails(departure)}
      radius={radius}
    >
      <EstimatedCallInfo departure={departure} messageType={messageType} />
      <DepartureTime departure={departure} />
    </Row>
  );
}

function LineToChoose({ departure, existingFavorite, onPressFavorite, radius }: EstimatedCallItemProps) {
  const { t } = useTranslation();
  const { favoriteItemAdd, favoriteItemDelete } = FavoriteDeparturesTexts;
  const { allVariations, oneVariation } = DeparturesTexts.favorites.favoriteButton;
  const line = getLineA11yLabel(departure.destinationDisplay, departure.serviceJourney.line.publicCode, t);
  const state = existingFavorite ? t(existingFavorite.destinationDisplay ? oneVariation : allVariations) : '';
  return (
    <Row
      label={line + screenReaderPause + state}
      hint={t((existingFavorite ? favoriteItemDelete : favoriteItemAdd).a11yHint)}
      onPress={(pressedRef) => onPressFavorite(departure, existingFavorite, pressedRef)}
      radius={radius}
    >
      <EstimatedCallInfo departure={departure} ignoreSituationsAndCancellations />
      <ThemeIcon svg={getFavoriteIcon(existingFavorite)} />
    </Row>
  );
}

interface RowProps {
  label: string;
  hint: string;
  onPress: (pressedRef: RefObject<View | null>) => void;
  radius?: RowRadius;
  children: ReactNode;
}

function Row({ label, hint, onPress, radius, children }: RowProps) {
  const styles = useStyles();
  const ref = useRef<View>(null);
  return (
    <GenericClickableSectionItem
      accessible
      accessibilityRole="button"
      accessibilityLabel={label}
      accessibilityHint={hint}
      importantForAccessibility="yes"
      onPress={() => onPress(ref)}
      ref={ref}
      radius={radius}
    >
      <View style={styles.row} testID="estimatedCallItem">
        {children}
      </View>
    </GenericClickableSectionItem>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.medium },
}));
