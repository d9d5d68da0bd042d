import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useAuthContext } from '@/core/auth/AuthContext';
import { useDoOnceWhen } from '@/core/utils/useDoOnceWhen';
import { useHasReservationOrAvailableFareContract } from '@/domain/ticketing/useFareContracts';

const WARNING = 'Root_LoginAvailableFareContractWarningScreen';

/**
 * For the first screens of a login. They may open before the tickets have arrived. If a ticket then arrives that the
 * traveller would lose by logging in, the warning takes the place of the screen.
 */
export function useLateTicketWarning() {
  const navigation = useNavigation();
  const { key } = useRoute();
  const { authenticationType } = useAuthContext();
  const hasTicketToLose = useHasReservationOrAvailableFareContract();

  const warn = () => {
    const state = navigation.getState();
    if (!state) return;
    const index = state.routes.findIndex((route) => route.key === key);
    // The screen that the app has opened on stays: from there the traveller can also go on without a login.
    const kept = state.routes.slice(0, Math.max(index, 1));
    if (index < 0 || kept.some(({ name }) => name === WARNING)) return;
    const routes = [...kept, { name: WARNING }];
    navigation.dispatch(CommonActions.reset({ ...state, index: kept.length, routes }));
  };
  useDoOnceWhen(warn, hasTicketToLose && authenticationType === 'anonymous');
}
