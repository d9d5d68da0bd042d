import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { usePopOverContext } from '@/features/messages/pop-over/PopOverContext';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';

const { sectionTitle, sendToOthersText } = PurchaseOverviewTexts.onBehalfOf;

interface SendToOthersSectionProps {
  isOn: boolean;
  onChange: (isOn: boolean) => void;
  /** Stands right under the choice of travellers, and belongs to it. */
  isBelowTravellers: boolean;
  /** Messages from the search for a price would push it away from what points at it. */
  isSearchingOffer: boolean;
}

/** Whether somebody else gets the ticket. */
export function SendToOthersSection({
  isOn,
  onChange,
  isBelowTravellers,
  isSearchingOffer,
}: SendToOthersSectionProps) {
  const { t } = useTranslation();
  const { addPopOver } = usePopOverContext();
  const isSheetOpen = useBottomSheetContext().isOpen();
  const sectionRef = useRef<View>(null);

  // The effect runs anew with each new function.
  const introduce = useCallback(() => {
    if (isBelowTravellers && !isSearchingOffer && !isSheetOpen) {
      addPopOver({ oneTimeKey: 'on-behalf-of-new-feature-introduction', target: sectionRef });
    }
  }, [addPopOver, isBelowTravellers, isSearchingOffer, isSheetOpen]);
  useFocusEffect(introduce);

  return (
    <>
      {isBelowTravellers ? null : <ContentHeading text={t(sectionTitle)} />}
      <View ref={sectionRef} collapsable={false}>
        <Section>
          <ToggleSectionItem
            type="slim"
            text={t(sendToOthersText)}
            value={isOn}
            onValueChange={onChange}
            testID="onBehalfOfToggle"
          />
        </Section>
      </View>
    </>
  );
}
