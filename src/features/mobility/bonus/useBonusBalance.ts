import { useQuery } from '@tanstack/react-query';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useFeatureTogglesContext } from '@/core/feature-toggles/FeatureTogglesContext';
import { useTranslation } from '@/core/translations/commons';
import { getBonusBalance } from './bonusApi';
import { BonusProgramTexts } from './BonusProgramTexts';

function useBonusBalanceQuery() {
  const { userId, authStatus, authenticationType } = useAuthContext();
  const { isBonusProgramEnabled } = useFeatureTogglesContext();
  const isPhoneUser = authenticationType === 'phone';
  return useQuery({
    queryKey: ['bonusUserBalance', userId, isPhoneUser],
    queryFn: ({ signal }) => getBonusBalance(isPhoneUser, signal),
    enabled: authStatus === 'authenticated' && isBonusProgramEnabled,
  });
}

/** The points that the traveller can spend. Only those who log in by phone collect any. */
export function useBonusBalance() {
  const { t } = useTranslation();
  const { data: balance, status } = useBonusBalanceQuery();
  const isUpToDate = status === 'success';
  return {
    isLoading: status === 'pending',
    balance,
    isMissing: !isUpToDate,
    spokenBalance: t(BonusProgramTexts.yourBonusBalanceA11yLabel(isUpToDate ? balance : undefined)),
  };
}
