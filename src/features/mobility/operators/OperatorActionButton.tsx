import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { MobilityTexts } from '@/domain/mobility/MobilityTexts';
import type { GivenBenefit } from '@/domain/mobility/types';
import { useIsEligibleForBenefit } from '@/domain/mobility/useIsEligibleForBenefit';
import { openAppUrl } from '@/platform/openUrl';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { Spinner } from '@/ui/components/Spinner';
import { useThemeContext } from '@/ui/theme';
import { ExternalLink } from '@/ui/theme/icons/navigation';
import { createBenefitUrl } from './createBenefitUrl';
import { showAppMissingAlert } from './showAppMissingAlert';
import { useValueCodeMutation } from './useValueCodeMutation';

interface Props {
  operatorId: string;
  operatorName: string;
  benefit?: GivenBenefit;
  /** Opens the vehicle or station in the operator's app. */
  rentalAppUri: string;
  appStoreUri?: string;
}

/** Leads into the operator's own app, with the traveller's benefit where there is one. */
export function OperatorActionButton({
  operatorId,
  operatorName,
  benefit,
  rentalAppUri,
  appStoreUri,
}: Props) {
  const { t, language } = useTranslation();
  const { logEvent } = useAnalyticsContext();
  const { isLoading, isUserEligibleForBenefit, benefitRequiresValueCodeToUnlock } =
    useIsEligibleForBenefit(benefit);
  if (isLoading) return <Spinner />;

  const callToAction = isUserEligibleForBenefit ? benefit?.callToAction : undefined;
  const text =
    getTextForLanguage(callToAction?.name, language) ||
    t(MobilityTexts.operatorAppSwitchButton(operatorName));
  const openApp = (url: string) => {
    logEvent('Mobility', 'Open operator app', { operatorName, benefit, isUserEligibleForBenefit });
    openAppUrl(url).catch(() => showAppMissingAlert(operatorName, appStoreUri));
  };
  return callToAction && benefitRequiresValueCodeToUnlock ? (
    <ValueCodeButton
      operatorId={operatorId}
      text={text}
      onCode={(code) => openApp(createBenefitUrl(callToAction.url, rentalAppUri, code))}
    />
  ) : (
    <AppSwitchButton text={text} onPress={() => openApp(rentalAppUri)} />
  );
}

interface ValueCodeButtonProps {
  operatorId: string;
  text: string;
  onCode: (code: string) => void;
}

function ValueCodeButton({ operatorId, text, onCode }: ValueCodeButtonProps) {
  const { t } = useTranslation();
  const { mutate, isPending, isError } = useValueCodeMutation(operatorId);
  const getCode = () => mutate(undefined, { onSuccess: onCode });
  if (isPending) return <Spinner />;
  if (!isError) return <AppSwitchButton text={text} onPress={getCode} />;
  const { title, text: message, retry } = MobilityTexts.errorLoadingValueCode;
  return (
    <MessageInfoBox
      type="error"
      title={t(title)}
      message={t(message)}
      onPressConfig={{ text: t(retry), action: getCode }}
    />
  );
}

function AppSwitchButton({ text, onPress }: { text: string; onPress: () => void }) {
  const { color } = useThemeContext().theme;
  return (
    <Button
      expanded
      text={text}
      interactiveColor={color.interactive[0]}
      rightIcon={{ svg: ExternalLink }}
      accessibilityRole="link"
      onPress={onPress}
    />
  );
}
