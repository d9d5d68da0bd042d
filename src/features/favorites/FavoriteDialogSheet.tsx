import type { Ref } from 'react';
import { View } from 'react-native';
import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import { useTranslation } from '@/core/translations/commons';
import { DeparturesTexts } from '@/core/translations/DeparturesTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { FavoriteFill, FavoriteSemi } from '@/ui/theme/icons/places';
import type { DestinationDisplay } from './types';

interface FavoriteDialogSheetProps {
  lineNumber: string;
  destinationDisplay: DestinationDisplay;
  quayName: string;
  addFavorite: (onlyThisVariation: boolean) => void;
  /** Of the question, where the screen reader begins. */
  ref?: Ref<View>;
}

const texts = DeparturesTexts.favoriteDialogSheet;

/** Asks whether a line becomes a favourite whatever its destination. */
export function FavoriteDialogSheet({
  lineNumber,
  destinationDisplay,
  quayName,
  addFavorite,
  ref,
}: FavoriteDialogSheetProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const destination = formatDestinationDisplay(t, destinationDisplay) ?? '';
  return (
    <BottomSheetContainer title={t(texts.title)} focusTitleOnLoad={false} testID="chooseFavoriteBottomSheet">
      <View ref={ref} style={styles.question} {...accessibilityProps({ isGrouped: true })}>
        <ThemeText>{t(texts.description(lineNumber, quayName))}</ThemeText>
      </View>
      <FullScreenFooter>
        <View style={styles.buttons}>
          <Button
            expanded
            text={t(texts.buttons.specific(lineNumber, destination))}
            rightIcon={{ svg: FavoriteSemi }}
            onPress={() => addFavorite(true)}
            testID="onlySelectedDeparture"
          />
          <Button
            expanded
            text={t(texts.buttons.all(lineNumber))}
            rightIcon={{ svg: FavoriteFill }}
            onPress={() => addFavorite(false)}
            testID="allVariationsOfDeparture"
          />
        </View>
      </FullScreenFooter>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  question: { marginHorizontal: spacing.medium, marginBottom: spacing.medium },
  buttons: { gap: spacing.small },
}));
