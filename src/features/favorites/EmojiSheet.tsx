import { SectionList, Text, View, useWindowDimensions } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { androidApiLevel } from '@/platform/deviceInfo';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { AddEditFavoriteTexts } from './AddEditFavoriteTexts';
import { getEmojiCategories } from './getEmojiCategories';

const EMOJIS_PER_ROW = 8;
const PADDING = 5;
const SIDE_SPACE = 12;

const categories = getEmojiCategories(androidApiLevel).map(({ category, emojis }) => ({
  category,
  data: toRows(emojis),
}));

interface EmojiSheetProps {
  /** In place of the English names. */
  localizedCategories?: string[];
  closeOnSelect?: boolean;
  onEmojiSelected: (emoji: string) => void;
}

export function EmojiSheet({ localizedCategories, closeOnSelect = false, onEmojiSelected }: EmojiSheetProps) {
  const { t } = useTranslation();
  const { close } = useBottomSheetContext();
  const styles = useStyles();
  const { width } = useWindowDimensions();
  const sections = categories.map((section, index) => ({
    ...section,
    title: localizedCategories?.[index] ?? section.category,
  }));
  const fontSize = (width - SIDE_SPACE) / EMOJIS_PER_ROW - 2 * PADDING;

  function select(emoji: string) {
    onEmojiSelected(emoji);
    if (closeOnSelect) close();
  }

  return (
    <BottomSheetContainer title={t(AddEditFavoriteTexts.emojiSheet.title)} fullHeight>
      <SectionList
        sections={sections}
        keyExtractor={([firstEmoji = '']) => firstEmoji}
        stickySectionHeadersEnabled={false}
        contentContainerStyle={styles.list}
        renderSectionHeader={({ section }) => (
          <ThemeText
            typography="body__secondary"
            color="secondary"
            style={styles.heading}
            {...accessibilityProps({ role: 'header' })}
          >
            {section.title}
          </ThemeText>
        )}
        renderItem={({ item: emojis }) => (
          <View style={styles.row}>
            {emojis.map((emoji) => (
              <PressableOpacity
                key={emoji}
                onPress={() => select(emoji)}
                style={{ width: fontSize + 2 * PADDING, paddingVertical: PADDING }}
                {...accessibilityProps({ role: 'button' })}
              >
                <Text allowFontScaling={false} style={[styles.emoji, { fontSize, lineHeight: fontSize + 5 }]}>
                  {emoji}
                </Text>
              </PressableOpacity>
            ))}
          </View>
        )}
      />
    </BottomSheetContainer>
  );
}

function toRows(emojis: string[]) {
  const count = Math.ceil(emojis.length / EMOJIS_PER_ROW);
  return Array.from({ length: count }, (_, row) =>
    emojis.slice(row * EMOJIS_PER_ROW, (row + 1) * EMOJIS_PER_ROW),
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  list: { paddingHorizontal: SIDE_SPACE / 2, paddingBottom: spacing.large },
  heading: { marginHorizontal: PADDING, marginTop: spacing.medium, marginBottom: spacing.xSmall },
  row: { flexDirection: 'row' },
  emoji: { textAlign: 'center', color: color.foreground.dynamic.primary },
}));
