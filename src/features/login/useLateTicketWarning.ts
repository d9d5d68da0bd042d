import { CommonActions, useRoute } from '@react-navigation/native';
import { useAuthContext } from '@/core/auth/AuthContext';
import { navigationRef } from '@/core/navigation/openRoute';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useHasReservationOrAvailableFareContract } from '@/domain/ticketing/useFareContracts';

const WARNING = 'Root_LoginAvailableFareContractWarningScreen';

/**
 * For the screens that a login begins with. A quick press opens them before the tickets are known; once there turns out
 * to be one that the login would cost, they give way to the warning.
 */
export function useLateTicketWarning() {
  const { key } = useRoute();
  const { authenticationType } = useAuthContext();
  const hasTicketToLose = useHasReservationOrAvailableFareContract();

  const warn = () => {
    const state = navigationRef.getRootState();
    if (!state) return;
    const index = state.routes.findIndex((route) => route.key === key);
    const below = state.routes.slice(0, index);
    // With nothing below, the app is only getting to know its traveller.
    if (index < 1 || below.some(({ name }) => name === WARNING)) return;
    navigationRef.dispatch(CommonActions.reset({ ...state, index, routes: [...below, { name: WARNING }] }));
  };
  useDoOnceWhen(warn, hasTicketToLose && authenticationType === 'anonymous');
}
