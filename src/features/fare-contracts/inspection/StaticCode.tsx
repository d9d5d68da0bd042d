import { useRef } from 'react';
import type { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { FareContractTexts } from '@/core/translations/FareContractTexts';
import type { FareContract } from '@/domain/ticketing/types';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { CodeBox } from './CodeBox';
import { EnlargedCode } from './EnlargedCode';
import { MissingCode } from './MissingCode';
import { type CodeKind, useCode } from './useCode';

interface StaticCodeProps {
  kind: CodeKind;
  fc: FareContract;
}

/** The code that the ticket came with. A press enlarges it. */
export function StaticCode({ kind, fc }: StaticCodeProps) {
  const { t } = useTranslation();
  const { open } = useBottomSheetContext();
  const codeRef = useRef<View>(null);
  const svg = useCode(kind, fc.qrCode);
  if (!fc.qrCode) return <MissingCode />;
  const size = kind === 'qr' ? 'small' : 'wide';
  if (!svg) return <CodeBox size={size} />;
  const label = t(FareContractTexts.details.barcodeA11yLabelWithActivation);
  return (
    <PressableOpacity
      {...accessibilityProps({ isGrouped: true, role: 'button', label })}
      ref={codeRef}
      onPress={() => open(() => <EnlargedCode kind={kind} fc={fc} />, codeRef)}
      testID="staticBarcode"
    >
      <CodeBox svg={svg} size={size} />
    </PressableOpacity>
  );
}
