/*
 * Draws the top row of a sheet, with the title between the close button and an invisible twin of
 * it. The title's element carries the id that names the dialog and, unless told otherwise, the
 * reference where the screen reader begins. Both the reference and the closing come from the
 * sheet's context, so the header can be drawn only inside its provider.
 */
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { insets } from '@/core/utils/insets';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Close } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { PressableOpacity } from '../PressableOpacity';
import { ThemeText } from '../ThemeText';
import { useBottomSheetContext } from './BottomSheetContext';
import { SHEET_TITLE_ID } from './BottomSheetOnBackDrop';
import { BottomSheetTexts } from './BottomSheetTexts';

export interface BottomSheetHeaderProps {
  title: string;
  /** Runs before the sheet closes. */
  onClose?: () => void;
  /** The screen reader begins with the title. */
  focusTitleOnLoad?: boolean;
  /**
   * Holds back this button alone: the hardware back and a press beside the sheet call the
   * context's `close` without asking the header.
   */
  disableClose?: boolean;
}

/**
 * The text inside the title is not accessible by itself, since the group around it already speaks
 * the title as its label.
 */
export function BottomSheetHeader({
  title,
  onClose,
  focusTitleOnLoad = true,
  disableClose = false,
}: BottomSheetHeaderProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { close, onOpenFocusRef } = useBottomSheetContext();
  const styles = useStyles();
  return (
    <View style={styles.header}>
      <View style={[styles.closeButton, styles.counterweight]} {...accessibilityProps({ isHidden: true })}>
        <ThemeIcon svg={Close} />
      </View>
      <View
        {...accessibilityProps({ isGrouped: true, role: 'header', label: title })}
        id={SHEET_TITLE_ID}
        ref={focusTitleOnLoad ? onOpenFocusRef : undefined}
        style={styles.title}
      >
        <ThemeText typography="body__primary--bold" accessible={false} style={styles.titleText}>
          {title}
        </ThemeText>
      </View>
      <PressableOpacity
        {...accessibilityProps({
          isGrouped: true,
          role: 'button',
          label: t(BottomSheetTexts.closeButton.a11yLabel),
          hint: t(BottomSheetTexts.closeButton.a11yHint),
          state: { disabled: disableClose },
        })}
        onPress={() => {
          // Runs on a press of this button, not when the sheet closes by the hardware back or a
          // press beside it. A sheet opened in here would be closed again by the next line, and an
          // error thrown here would keep that line from running.
          onClose?.();
          close();
        }}
        disabled={disableClose}
        hitSlop={insets.all(10)}
        style={[styles.closeButton, styles.closeButtonFill]}
        testID="closeButton"
      >
        <ThemeIcon svg={Close} color={theme.color.interactive[3].default} />
      </PressableOpacity>
    </View>
  );
}

/**
 * The twin has the same padding and icon as the button, so equal widths stand on both sides of the
 * growing title. When width is short, the shrink factors of 100,000 and 1 take nearly all of it
 * from the twin first.
 */
const useStyles = StyleSheet.createThemeHook(({ color, spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xSmall,
    marginHorizontal: spacing.medium,
    marginVertical: spacing.large,
  },
  title: { flexGrow: 1, flexShrink: 1 },
  titleText: { textAlign: 'center' },
  closeButton: { padding: spacing.small, borderRadius: 100 },
  closeButtonFill: { backgroundColor: color.interactive[3].default.background },
  /** Keeps the title in the middle of the sheet, and is the first to make room for a long one. */
  counterweight: { opacity: 0, flexShrink: 100_000 },
}));
