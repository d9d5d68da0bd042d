import { useRef } from 'react';
import type { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { ScreenHeaderTexts } from '@/core/translations/ScreenHeaderTexts';
import { useNow } from '@/core/utils/useNow';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { type ColorChoice, useThemeContext } from '@/ui/theme';
import { ServiceDisruption } from '@/ui/theme/icons/status';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { useGlobalMessagesContext } from '../global-messages/GlobalMessagesContext';
import { GlobalMessageContextEnum } from '../global-messages/types';
import { isWithinTimeRange } from '../rules/isWithinTimeRange';
import { ServiceDisruptionsTexts } from '../ServiceDisruptionsTexts';
import { ServiceDisruptionSheet } from './ServiceDisruptionSheet';

interface ServiceDisruptionIconProps {
  color?: ColorChoice;
  testID?: string;
}

/** What makes a header button open the messages about disruptions. */
export function useServiceDisruptionIcon(color?: ColorChoice, testID?: string) {
  const { t } = useTranslation();
  const { open } = useBottomSheetContext();
  const focusRef = useRef<View>(null);
  return {
    ...accessibilityProps({
      role: 'button',
      label: t(ServiceDisruptionsTexts.header.title),
      hint: t(ScreenHeaderTexts.headerButton['status-disruption'].a11yHint),
    }),
    children: <ServiceDisruptionIcon color={color} testID={testID} />,
    onPress: () => open(() => <ServiceDisruptionSheet />, focusRef),
    testID: 'serviceDisruptionButton',
    focusRef,
  };
}

/** Has a dot while there is a message. */
function ServiceDisruptionIcon({ color, testID }: ServiceDisruptionIconProps) {
  const { status } = useThemeContext().theme.color;
  const { findGlobalMessages } = useGlobalMessagesContext();
  const now = useNow();
  const isDisrupted = findGlobalMessages(GlobalMessageContextEnum.appServiceDisruptions).some((message) =>
    isWithinTimeRange(message, now),
  );
  return (
    <ThemeIcon
      svg={ServiceDisruption}
      color={color}
      notification={isDisrupted ? { color: status.valid.primary } : undefined}
      testID={testID}
    />
  );
}
