import { ScrollView, View } from 'react-native';
import { insets } from '@/core/utils/insets';
import type { FavoriteLocation } from '@/features/favorites/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { FavoriteIcon } from '@/ui/components/FavoriteIcon';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { useSectionItem } from '@/ui/components/sections/useSectionItem';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { ArrowDown, ArrowUp } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

interface SortableListProps {
  data: FavoriteLocation[];
  /** Gets the whole list after each move. */
  onSort: (data: FavoriteLocation[]) => void;
}

/** Favourite places that can be moved up and down. */
export function SortableList({ data, onSort }: SortableListProps) {
  const styles = useStyles();
  const { topContainer, contentContainer } = useSectionItem({ radius: 'top-bottom' });
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
      {data.map((favorite, index) => {
        const name = favorite.name || favorite.location.label;
        const moveTo = (newIndex: number) => () => onSort(immutableMove(data, index, newIndex));
        return (
          <View key={favorite.id} style={[topContainer, styles.row]} testID={`favoriteItem${index}`}>
            <View style={styles.icon} {...accessibilityProps({ isHidden: true })}>
              <FavoriteIcon favorite={favorite} />
            </View>
            <ThemeText style={contentContainer}>{name}</ThemeText>
            <MoveButton direction="up" name={name} onPress={index > 0 ? moveTo(index - 1) : undefined} />
            <MoveButton
              direction="down"
              name={name}
              onPress={index < data.length - 1 ? moveTo(index + 1) : undefined}
            />
          </View>
        );
      })}
    </ScrollView>
  );
}

interface MoveButtonProps {
  direction: 'up' | 'down';
  name: string;
  /** Nothing at the end of the list. */
  onPress?: () => void;
}

function MoveButton({ direction, name, onPress }: MoveButtonProps) {
  const styles = useStyles();
  const { spacing } = useThemeContext().theme;
  const svg = direction === 'up' ? ArrowUp : ArrowDown;
  if (!onPress) {
    return (
      <View style={styles.button} {...accessibilityProps({ isHidden: true })}>
        <ThemeIcon svg={svg} color="disabled" />
      </View>
    );
  }
  // Norwegian whatever the app's language.
  const where = `  ${name} ${direction === 'up' ? 'opp' : 'ned'} ${screenReaderPause}`;
  return (
    <PressableOpacity
      onPress={onPress}
      hitSlop={insets.symmetric(spacing.small, spacing.xSmall)}
      style={styles.button}
      testID={direction}
      {...accessibilityProps({
        isGrouped: true,
        role: 'button',
        label: `Flytt${where}`,
        hint: `Aktivér for å flytte favoritten${where}`,
      })}
    >
      <ThemeIcon svg={svg} />
    </PressableOpacity>
  );
}

export function immutableMove<Item>(list: readonly Item[], from: number, to: number) {
  const moved = [...list];
  moved.splice(to, 0, ...moved.splice(from, 1));
  return moved;
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  list: { flex: 1 },
  rows: { margin: spacing.medium, gap: spacing.small },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { minWidth: 30, marginRight: spacing.small },
  button: { marginHorizontal: spacing.small },
}));
