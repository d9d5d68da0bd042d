import { useState } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import type { FareContract } from '@/domain/ticketing/types';
import { useFareContractInfo } from '@/domain/ticketing/useFareContractInfo';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { StyleSheet } from '@/ui/theme';
import { CodeBox, WHITE } from './CodeBox';
import { type CodeKind, useCode } from './useCode';

/** For scanners that don't get the small one. It closes as soon as the ticket is no longer valid, or gone. */
export function EnlargedCode({ kind, fc }: { kind: CodeKind; fc: FareContract }) {
  const { t } = useTranslation();
  const styles = useStyles();
  const { close, onOpenFocusRef } = useBottomSheetContext();
  const { isInspectable } = useMobileTokenContext();
  const held = useTicketingContext().findFareContractById(fc.id);
  // False for the samples of the developer screens, which are no tickets of the traveller.
  const [wasHeld] = useState(!!held);
  const fareContract = held ?? fc;
  const { validityStatus } = useFareContractInfo(fareContract);
  const svg = useCode(kind, fareContract.qrCode);
  const isGood = isInspectable && validityStatus === 'valid' && !!fareContract.qrCode;
  useDoOnceWhen(close, !isGood || (wasHeld && !held));

  const { bottomSheetTitle, barcodeBottomSheetA11yLabel } = FareContractTexts.details;
  return (
    <BottomSheetContainer title={t(bottomSheetTitle)} fullHeight focusTitleOnLoad={false}>
      <View style={styles.body}>
        <PressableOpacity
          {...accessibilityProps({
            isGrouped: true,
            role: 'button',
            label: t(barcodeBottomSheetA11yLabel),
          })}
          ref={onOpenFocusRef}
          onPress={close}
          testID="staticBigBarcode"
        >
          <CodeBox svg={svg} size="enlarged" />
        </PressableOpacity>
      </View>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  // Scanners need some white above the code, too.
  body: { flex: 1, paddingTop: spacing.xLarge, backgroundColor: WHITE },
}));
