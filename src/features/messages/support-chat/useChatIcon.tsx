import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { ScreenHeaderTexts } from '@/core/translations/ScreenHeaderTexts';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { type ColorChoice, useThemeContext } from '@/ui/theme';
import { Chat } from '@/ui/theme/icons/actions';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { ContactSheetTexts } from '../ContactSheetTexts';
import { ContactSheet } from './ContactSheet';
import { useChatUnreadCount } from './useChatUnreadCount';

/** What makes a header button open the ways to reach the operator. */
export function useChatIcon(color?: ColorChoice, testID?: string) {
  const { t } = useTranslation();
  const { color: colors } = useThemeContext().theme;
  const { open } = useBottomSheetContext();
  const unreadCount = useChatUnreadCount();
  const focusRef = useRef<View>(null);

  const notification = {
    color: colors.status.valid.primary,
    backgroundColor: typeof color === 'object' ? color : undefined,
  };
  const openContactSheet = () =>
    open(
      () => <ContactSheet onReportParkingViolation={() => openRoute('Root_ParkingViolationsSelectScreen')} />,
      focusRef,
    );

  return {
    ...accessibilityProps({
      role: 'button',
      label: t(ContactSheetTexts.header.title),
      hint: t(ScreenHeaderTexts.headerButton.chat.a11yHint),
    }),
    children: (
      <View style={styles.box} testID={testID}>
        <ThemeIcon svg={Chat} color={color} notification={unreadCount > 0 ? notification : undefined} />
      </View>
    ),
    onPress: openContactSheet,
    focusRef,
  };
}

const styles = StyleSheet.create({
  box: { width: 36, height: 28, alignItems: 'flex-end', justifyContent: 'center' },
});
