import type { ReactNode } from 'react';
import { View } from 'react-native';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import type { ScreenHeaderProps } from '@/ui/components/ScreenHeader';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { type FooterButton, OnboardingFullScreenView } from './OnboardingFullScreenView';

interface OnboardingScreenComponentProps {
  illustration: ReactNode;
  title: string;
  description?: string;
  descriptionLink?: { text: string; onPress: () => void; a11yHint?: string };
  /** Stands between the description and its link. */
  contentNode?: ReactNode;
  footerDescription?: string;
  buttonText: string;
  buttonOnPress: () => void;
  secondaryFooterButton?: FooterButton;
  testID?: string;
  headerProps?: ScreenHeaderProps;
}

/** One step: a picture, what it is about, and the button that leads on. */
export function OnboardingScreenComponent({
  illustration,
  title,
  description,
  descriptionLink,
  contentNode,
  footerDescription,
  buttonText,
  buttonOnPress,
  secondaryFooterButton,
  testID,
  headerProps,
}: OnboardingScreenComponentProps) {
  const styles = useStyles();
  const { theme } = useThemeContext();
  const focusRef = useFocusOnLoad();
  const accent = theme.color.background.accent[0];
  return (
    <OnboardingFullScreenView
      fullScreenHeaderProps={headerProps}
      footerDescription={footerDescription}
      footerButton={{ text: buttonText, onPress: buttonOnPress }}
      secondaryFooterButton={secondaryFooterButton}
      testID={testID}
    >
      <View style={styles.illustration}>{illustration}</View>
      <View ref={focusRef} {...accessibilityProps({ isGrouped: true, role: 'header' })}>
        <ThemeText typography="body__primary--big--bold" color={accent} style={styles.title}>
          {title}
        </ThemeText>
      </View>
      {description ? (
        <ThemeText color={accent} style={styles.description}>
          {description}
        </ThemeText>
      ) : null}
      {contentNode}
      {descriptionLink ? (
        <PressableOpacity
          accessibilityRole="link"
          accessibilityHint={descriptionLink.a11yHint}
          onPress={descriptionLink.onPress}
        >
          <ThemeText typography="body__primary--underline" color={accent} style={styles.link}>
            {descriptionLink.text}
          </ThemeText>
        </PressableOpacity>
      ) : null}
    </OnboardingFullScreenView>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  illustration: { alignItems: 'center' },
  title: { textAlign: 'center', marginTop: spacing.xLarge },
  description: { textAlign: 'center', marginVertical: spacing.medium },
  link: { textAlign: 'center' },
}));
