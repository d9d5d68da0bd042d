import { useTranslation } from '@/core/translations/commons';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { useOtherDeviceIsInspectableWarning } from '@/domain/ticketing/tokenWarnings';
import { GlobalMessage } from '@/features/messages/global-messages/GlobalMessage';
import { GlobalMessageContextEnum } from '@/features/messages/global-messages/types';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { useThemeContext } from '@/ui/theme';
import type { PurchaseSelection, UserProfileWithCountAndOffer } from '../types';

interface OverviewMessagesProps {
  isFree: boolean;
  productType: string;
  zones: PurchaseSelection['zones'];
  pricedTravellers: UserProfileWithCountAndOffer[];
}

/** What to know before buying. */
export function OverviewMessages({ isFree, productType, zones, pricedTravellers }: OverviewMessagesProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const inspectionWarning = useOtherDeviceIsInspectableWarning();
  if (isFree) return <MessageInfoBox type="valid" message={t(PurchaseOverviewTexts.summary.free)} />;
  return (
    <>
      {inspectionWarning ? <MessageInfoBox type="warning" message={inspectionWarning} isMarkdown /> : null}
      <GlobalMessage
        globalMessageContext={GlobalMessageContextEnum.appPurchaseOverview}
        textColor={theme.color.background.neutral[0]}
        ruleVariables={{
          preassignedFareProductType: productType,
          fromTariffZone: zones?.from.id ?? 'none',
          toTariffZone: zones?.to.id ?? 'none',
          userTypes: pricedTravellers.map(({ userTypeString }) => userTypeString),
        }}
      />
    </>
  );
}
