/*
 * Shows the whole announcement in a bottom sheet: the full title on top, then the main picture if
 * there is one, and the body as Markdown in a scrolling area.
 */
import { Image, ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import type { AnnouncementRecord } from './types';

/** A piece of news in full. */
export function AnnouncementSheet({ announcement }: { announcement: AnnouncementRecord }) {
  const { language } = useTranslation();
  const { spacing } = useThemeContext().theme;
  const styles = useStyles();
  // The space that the system keeps at the bottom of the screen. The larger of this and the medium
  // spacing is used, not their sum: with a spacing of 12, an inset of 34 gives 34 and an inset of
  // 0 gives 12.
  const { bottom } = useSafeAreaInsets();
  const { fullTitle, mainImage, body } = announcement;
  return (
    <BottomSheetContainer title={getTextForLanguage(fullTitle, language) ?? ''}>
      <ScrollView
        style={[styles.content, { marginBottom: Math.max(bottom, spacing.medium) }]}
        contentContainerStyle={styles.texts}
      >
        {mainImage ? <Image source={{ uri: mainImage }} resizeMode="cover" style={styles.image} /> : null}
        <ThemeText isMarkdown>{getTextForLanguage(body, language) ?? ''}</ThemeText>
      </ScrollView>
    </BottomSheetContainer>
  );
}

/**
 * The minimum height keeps a short text from giving a very low sheet.
 */
const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  content: { minHeight: 350 },
  texts: { gap: spacing.medium, paddingHorizontal: spacing.medium },
  image: { width: '100%', height: 150, borderRadius: border.radius.regular },
}));
