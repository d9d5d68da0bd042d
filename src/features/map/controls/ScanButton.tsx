import { View } from 'react-native';
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { openRoute } from '@/core/navigation/openRoute';
import { useTranslation } from '@/core/translations/commons';
import { MapTexts } from '@/core/translations/MapTexts';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { Button } from '@/ui/components/Button';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Qr } from '@/ui/theme/icons/ticketing';
import { useControlPositionsStyle } from './useControlPositionsStyle';

/** Reads the code on a scooter. */
export function ScanButton({ onPressCallback }: { onPressCallback: () => void }) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { close } = useBottomSheetContext();
  const { logEvent } = useAnalyticsContext();
  const { bottom } = useControlPositionsStyle().mapButtonsContainer;
  return (
    <View style={[styles.row, { bottom }]} pointerEvents="box-none">
      <Button
        type="small"
        text={t(MapTexts.qr.scan)}
        rightIcon={{ svg: Qr }}
        interactiveColor={theme.color.interactive[2]}
        hasShadow
        onPress={() => {
          close();
          logEvent('Map', 'Scan');
          openRoute('Root_ScanQrCodeScreen');
          onPressCallback();
        }}
      />
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  row: { position: 'absolute', left: 0, right: 0, alignItems: 'center', marginBottom: spacing.small },
}));
