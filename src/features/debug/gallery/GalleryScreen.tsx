/*
 * Shows the open story and its panel under a bar that leads back to the app. The name of the story
 * comes from `useLastStory` and goes down to `OpenStory` together with the function that changes
 * it.
 */
import { useEffect, useRef } from 'react';
import { StatusBar, type View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { hideSplash } from '@/platform/splash';
import { giveFocus } from '@/ui/accessibility/giveFocus';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { ArrowLeft } from '@/ui/theme/icons/navigation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { OpenStory } from './OpenStory';
import { variantNames } from './stories';
import { useLastStory } from './useLastStory';

/** The components of the app, to look at and to try. All around them stays light. */
export function GalleryScreen({ onLeave }: { onLeave: () => void }) {
  const styles = useStyles();
  // The check turns away a stored name that is no longer among the variants, for `OpenStory` looks
  // the name up without a check of its own.
  const [name, open] = useLastStory(variantNames[0]!, (stored) => variantNames.includes(stored));
  const returnRef = useRef<View>(null);
  // Runs once, after the first commit, when `returnRef` already points to the bar. React runs the
  // effects of children before those of their parent, so a story mounted in the same commit has
  // had its turn by then.
  useEffect(() => {
    hideSplash();
    // Otherwise one of the screens among the stories has it.
    giveFocus(returnRef);
  }, []);

  return (
    <SafeAreaView style={styles.screen}>
      <StatusBar translucent />
      <PressableOpacity accessibilityRole="button" onPress={onLeave} ref={returnRef} style={styles.returnBar}>
        <ThemeIcon svg={ArrowLeft} />
        <ThemeText>Back to app</ThemeText>
      </PressableOpacity>
      {name ? <OpenStory name={name} openStory={open} /> : null}
    </SafeAreaView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: color.background.neutral[2].background },
  returnBar: { flexDirection: 'row', alignItems: 'center', gap: spacing.small, padding: spacing.medium },
}));
