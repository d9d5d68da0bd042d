/*
 * Lays out a search page with a header and back button, one text field and a scrolling area for
 * the children. The text belongs to the caller, which hears of typing and of the clear button
 * through the same onChangeText. Nothing here waits or searches; the screens debounce the text
 * themselves with TYPING_PAUSE_MS.
 */
import type { ComponentProps, PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { KeyboardRoom } from '@/platform/KeyboardRoom';
import { FullScreenHeader } from '@/ui/components/FullScreenHeader';
import { Section } from '@/ui/components/sections/Section';
import { TextInputSectionItem } from '@/ui/components/sections/TextInputSectionItem';
import { StyleSheet } from '@/ui/theme';

/** How long the traveller must not have typed before the search begins. */
export const TYPING_PAUSE_MS = 200;

/**
 * These three props keep the types of the field and are passed on to it untouched. The ref travels
 * as an ordinary prop, which is how a screen gets to focus the field.
 */
type SearchPageProps = PropsWithChildren<
  Pick<ComponentProps<typeof TextInputSectionItem>, 'label' | 'placeholder' | 'ref'> & {
    title: string;
    /**
     * The live text, not the debounced one: the field is controlled and would lag behind the
     * typing otherwise.
     */
    text: string;
    onChangeText: (text: string) => void;
    /** Whether the screen reader begins with the title. */
    setFocusOnLoad?: boolean;
  }
>;

/** A field, and below it what fits the text in it. */
export function SearchPage({
  title,
  text,
  onChangeText,
  setFocusOnLoad,
  children,
  ...field
}: SearchPageProps) {
  const styles = useStyles();
  // With "handled", a tap on a result counts while the keyboard is open; by default the first tap
  // would just close it. Dragging the results puts the keyboard away.
  return (
    <KeyboardRoom style={styles.page}>
      <FullScreenHeader title={title} leftButton={{ type: 'back' }} setFocusOnLoad={setFocusOnLoad} />
      <View style={styles.field}>
        <Section>
          <TextInputSectionItem
            {...field}
            value={text}
            onChangeText={onChangeText}
            showClear={!!text}
            onClear={() => onChangeText('')}
            autoCorrect={false}
            autoComplete="off"
            testID="searchInput"
          />
        </Section>
      </View>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.results}
      >
        {children}
      </ScrollView>
    </KeyboardRoom>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  page: { flex: 1, backgroundColor: color.background.neutral[1].background },
  field: {
    paddingHorizontal: spacing.medium,
    paddingBottom: spacing.medium,
    backgroundColor: color.background.accent[0].background,
  },
  results: { padding: spacing.medium, gap: spacing.medium },
}));
