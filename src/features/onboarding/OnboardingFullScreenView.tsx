import type { PropsWithChildren } from 'react';
import { ScrollView, View } from 'react-native';
import { Button, type ButtonProps } from '@/ui/components/Button';
import { FullScreenView } from '@/ui/components/FullScreenView';
import type { ScreenHeaderProps } from '@/ui/components/ScreenHeader';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';

export type FooterButton = Pick<ButtonProps, 'text' | 'onPress' | 'rightIcon' | 'accessibilityHint'>;

type OnboardingFullScreenViewProps = PropsWithChildren<{
  footerButton: FooterButton;
  secondaryFooterButton?: FooterButton;
  fullScreenHeaderProps?: ScreenHeaderProps;
  /** A note above the buttons. */
  footerDescription?: string;
  testID?: string;
  secondaryTestID?: string;
}>;

/** A page in the accent colour: its content in the middle, its buttons at the bottom. */
export function OnboardingFullScreenView({
  footerButton,
  secondaryFooterButton,
  fullScreenHeaderProps,
  footerDescription,
  testID,
  secondaryTestID,
  children,
}: OnboardingFullScreenViewProps) {
  const styles = useStyles();
  const { color } = useThemeContext().theme;
  const accent = color.background.accent[0];
  return (
    <FullScreenView
      headerProps={{ setFocusOnLoad: false, ...fullScreenHeaderProps }}
      contentColor={accent}
      footer={
        <>
          {footerDescription ? (
            <ScrollView style={styles.note} contentContainerStyle={styles.noteText}>
              <ThemeText typography="body__tertiary" color={accent}>
                {footerDescription}
              </ThemeText>
            </ScrollView>
          ) : null}
          <Button
            {...footerButton}
            expanded
            interactiveColor={color.interactive[0]}
            style={styles.button}
            testID={getButtonTestId(testID)}
          />
          {secondaryFooterButton ? (
            <Button
              {...secondaryFooterButton}
              expanded
              mode="secondary"
              backgroundColor={accent}
              style={styles.button}
              testID={getButtonTestId(secondaryTestID)}
            />
          ) : null}
        </>
      }
    >
      <View style={styles.content}>{children}</View>
    </FullScreenView>
  );
}

const getButtonTestId = (testID?: string) => `${testID || 'next'}Button`;

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  content: { flexGrow: 1, justifyContent: 'center', marginHorizontal: spacing.xLarge },
  note: { maxHeight: 180, marginBottom: spacing.small },
  noteText: { padding: spacing.medium },
  button: { marginTop: spacing.medium, marginHorizontal: spacing.medium },
}));
