/*
 * Lays out a full-screen page in one of two states: a centred progress message, or a title with
 * the children below it. Loading replaces the content instead of covering it, so the children
 * unmount and lose their state, and the buttons in the footer go too. When it ends, the title
 * mounts anew, and with it the hook that moves the screen reader's focus.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { dictionary } from '@/core/translations/dictionary';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { FullScreenView } from '@/ui/components/FullScreenView';
import type { HeaderButtonProps } from '@/ui/components/HeaderButton';
import { Processing } from '@/ui/components/Processing';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { getThemeColor } from './getThemeColor';

/**
 * The container collects these with a rest parameter and hands them to ScreenTitle as they are, so
 * a field added here reaches the title without further changes.
 */
interface Heading {
  title: string;
  secondaryText?: string;
}

type ScreenContainerProps = PropsWithChildren<
  Heading & {
    leftHeaderButton?: HeaderButtonProps;
    rightHeaderButton?: HeaderButtonProps;
    /**
     * Counts as false when left out. While true, a camera among the children is unmounted.
     */
    isLoading?: boolean;
    /** They stay at the bottom. */
    buttons?: ReactNode;
  }
>;

/** A page with a large title over a camera, or over what a camera was used for. */
export function ScreenContainer({
  leftHeaderButton,
  rightHeaderButton,
  isLoading = false,
  buttons,
  children,
  ...heading
}: ScreenContainerProps) {
  const styles = useStyles();
  const { t } = useTranslation();
  // Header and content get the same colour, so that the page looks like one surface.
  const color = getThemeColor(useThemeContext().theme);
  return (
    <FullScreenView
      headerProps={{
        color,
        leftButton: leftHeaderButton,
        rightButton: rightHeaderButton,
        setFocusOnLoad: false,
      }}
      contentColor={color}
      footer={isLoading ? undefined : buttons}
    >
      {isLoading ? (
        <View style={styles.loading}>
          <Processing message={t(dictionary.loading)} />
        </View>
      ) : (
        <View style={styles.content}>
          <ScreenTitle {...heading} />
          {children}
        </View>
      )}
    </FullScreenView>
  );
}

/** The screen reader begins here, also after a wait. */
function ScreenTitle({ title, secondaryText }: Heading) {
  const styles = useStyles();
  // The hook sits here and not in the container, which stays mounted during a wait and so wouldn't
  // start again after it. The header's own focus is switched off, so that the two don't compete.
  const focusRef = useFocusOnLoad();
  const color = getThemeColor(useThemeContext().theme);
  return (
    <View style={styles.title}>
      <View ref={focusRef} {...accessibilityProps({ isGrouped: true, role: 'header', label: title })}>
        <ThemeText typography="heading--medium" color={color}>
          {title}
        </ThemeText>
      </View>
      {secondaryText ? <ThemeText color={color}>{secondaryText}</ThemeText> : null}
    </View>
  );
}

/**
 * Both states fill the page: the one to centre its message, the other so that a camera can take
 * the height that the title leaves.
 */
const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  loading: { flex: 1, justifyContent: 'center' },
  title: { gap: spacing.small },
  content: { flex: 1, gap: spacing.medium, padding: spacing.medium },
}));
