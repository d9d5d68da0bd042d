import type { StackScreenProps } from '@react-navigation/stack';
import type { RootRouteParams } from '@/core/navigation/routeParams';
import { AnonymousPurchaseConsequencesScreenComponent } from './AnonymousPurchaseConsequencesScreenComponent';
import { getLeaveButton } from './getLeaveButton';
import { useCompleteUserCreationOnboardingAndEnterApp } from './useCompleteUserCreationOnboardingAndEnterApp';
import { useOpenLogin } from './useOpenLogin';

type Props = StackScreenProps<RootRouteParams, 'Root_PurchaseAsAnonymousConsequencesScreen'>;

export function Root_PurchaseAsAnonymousConsequencesScreen({ route }: Props) {
  const { showLoginButton, transitionOverride } = route.params;
  const enterApp = useCompleteUserCreationOnboardingAndEnterApp();
  const openLogin = useOpenLogin();
  return (
    <AnonymousPurchaseConsequencesScreenComponent
      onPressContinueWithoutLogin={enterApp}
      onPressLogin={showLoginButton ? openLogin : undefined}
      leftButton={getLeaveButton(transitionOverride)}
    />
  );
}
