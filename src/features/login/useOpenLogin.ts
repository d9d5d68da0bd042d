import { openRoute } from '@/core/navigation/openRoute';
import type { TransitionOverride } from '@/core/navigation/routeParams';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useHasReservationOrAvailableFareContract } from '@/domain/ticketing/useFareContracts';

/** For every button that offers a login: first comes a warning to whoever would lose a ticket by it. */
export function useOpenLogin(optionsTransition?: TransitionOverride) {
  const hasTicketToLose = useHasReservationOrAvailableFareContract();
  const { enable_vipps_login: isVippsLoginEnabled } = useRemoteConfigContext();

  return () => {
    if (hasTicketToLose) openRoute('Root_LoginAvailableFareContractWarningScreen');
    else if (!isVippsLoginEnabled) openRoute('Root_LoginPhoneInputScreen');
    else openRoute('Root_LoginOptionsScreen', { showGoBack: true, transitionOverride: optionsTransition });
  };
}
