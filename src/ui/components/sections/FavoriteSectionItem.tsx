/*
 * Draws a saved place as a row with its icon, its name and a mark at the end. The name is chosen
 * first and serves both the visible text and the spoken label. With `onPress` the row is a button
 * that hands back the favourite and the touch event; without it the same content stands in a plain
 * view.
 */
import type { ReactElement } from 'react';
import { type AccessibilityProps, type GestureResponderEvent, View } from 'react-native';
import type { FavoriteLocation } from '@/features/favorites/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { useThemeContext } from '@/ui/theme';
import { Edit } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { FavoriteIcon } from '../FavoriteIcon';
import { PressableOpacity } from '../PressableOpacity';
import { ThemeText } from '../ThemeText';
import { type SectionItemProps, useSectionItem } from './useSectionItem';
import { useSectionStyle } from './useSectionStyle';

type FavoriteSectionItemProps = SectionItemProps & {
  favorite: FavoriteLocation;
  /** The mark at the row's end. */
  icon?: ReactElement;
  onPress?: (favorite: FavoriteLocation, event: GestureResponderEvent) => void;
  accessibility?: AccessibilityProps;
};

/** A favourite place. */
export function FavoriteSectionItem({
  favorite,
  icon,
  onPress,
  accessibility,
  testID,
  ...props
}: FavoriteSectionItemProps) {
  const { topContainer, contentContainer } = useSectionItem(props);
  const { spaceBetween } = useSectionStyle();
  const { spacing } = useThemeContext().theme;
  const { name: placeName } = favorite.location;
  // `||` rather than `??`, so that an empty name gives way to the place's own name too.
  const name = favorite.name || placeName;

  // The icon's box has a minimum width, so that the names of several rows line up beside narrow
  // icons.
  const row = {
    style: [topContainer, spaceBetween],
    children: (
      <>
        <View style={{ minWidth: 30, paddingRight: spacing.small }}>
          <FavoriteIcon favorite={favorite} />
        </View>
        <ThemeText style={contentContainer} testID={`${testID}Name`}>
          {name}
        </ThemeText>
        {icon ?? <ThemeIcon svg={Edit} />}
      </>
    ),
  };
  if (!onPress) return <View {...row} />;
  // A favourite called "Work" at "Main Street" is read as "Work, Main Street"; one without a name
  // is read as "Main Street", once. `accessibility` comes last and wins over these values.
  return (
    <PressableOpacity
      {...row}
      onPress={(event) => onPress(favorite, event)}
      testID={testID}
      {...accessibilityProps({
        isGrouped: true,
        role: 'button',
        label: (name === placeName ? name : `${name}, ${placeName}`) + screenReaderPause,
      })}
      {...accessibility}
    />
  );
}
