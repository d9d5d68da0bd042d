/*
 * Draws a favourite departure as a row: transport icon, line with destination, the stop it leaves
 * from, and a mark at the end. The texts are worked out first, then style and content are gathered
 * in one `row` object, so that the pressable and the plain variant look the same. Whether
 * `onPress` is given decides between the two; a press hands back the favourite together with the
 * touch event.
 */
import type { ReactElement } from 'react';
import { type AccessibilityProps, type GestureResponderEvent, View } from 'react-native';
import { formatDestinationDisplay } from '@/core/journey-planner/formatDestinationDisplay';
import { useTranslation } from '@/core/translations/commons';
import type { FavoriteDeparture } from '@/features/favorites/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { useThemeContext } from '@/ui/theme';
import { Delete } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { PressableOpacity } from '../PressableOpacity';
import { ThemeText } from '../ThemeText';
import { TransportationIconBox } from '../TransportationIconBox';
import { getQuayName } from '../transportModes';
import { SectionTexts } from './SectionTexts';
import { type SectionItemProps, useSectionItem } from './useSectionItem';
import { useSectionStyle } from './useSectionStyle';

type FavoriteDepartureSectionItemProps = SectionItemProps & {
  favorite: FavoriteDeparture;
  /** The mark at the row's end. */
  icon?: ReactElement;
  onPress?: (favorite: FavoriteDeparture, event: GestureResponderEvent) => void;
  accessibility?: AccessibilityProps;
};

const texts = SectionTexts.favoriteDeparture;

/** A favourite line at its stop. */
export function FavoriteDepartureSectionItem({
  favorite,
  icon,
  onPress,
  accessibility,
  testID,
  ...props
}: FavoriteDepartureSectionItemProps) {
  const { t } = useTranslation();
  const { color, spacing } = useThemeContext().theme;
  const { topContainer, contentContainer } = useSectionItem(props);
  const { spaceBetween } = useSectionStyle();

  const destination = formatDestinationDisplay(t, favorite.destinationDisplay) || t(texts.allVariations);
  const line = `${favorite.lineLineNumber} ${destination}`;
  const quay = getQuayName({ name: favorite.quayName, publicCode: favorite.quayPublicCode });

  const row = {
    style: [topContainer, spaceBetween],
    children: (
      <>
        <TransportationIconBox
          mode={favorite.lineTransportationMode}
          subMode={favorite.lineTransportationSubMode}
          style={{ marginRight: spacing.medium }}
        />
        <View style={contentContainer}>
          <ThemeText>{line}</ThemeText>
          <ThemeText typography="body__secondary" color="secondary">
            {`${t(texts.from)} ${quay}`}
          </ThemeText>
        </View>
        {icon ?? <ThemeIcon svg={Delete} fill={color.interactive.destructive.default.background} />}
      </>
    ),
  };
  // Without `onPress` the row is no button, so it gets neither a role nor a label, and its texts
  // speak for themselves.
  if (!onPress) return <View {...row} />;
  // The row is read as one element, by a label made of line and stop. `accessibility` follows and
  // can override that label, while `testID` is set last.
  return (
    <PressableOpacity
      {...row}
      onPress={(event) => onPress(favorite, event)}
      {...accessibilityProps({
        isGrouped: true,
        role: 'button',
        label: `${line}, ${quay}${screenReaderPause}`,
      })}
      {...accessibility}
      testID={testID}
    />
  );
}
