import { openRoute } from '@/core/navigation/openRoute';
import { useRemoteConfigContext } from '@/core/remote-config/RemoteConfigContext';
import { useHasReservationOrAvailableFareContract } from '@/domain/ticketing/useFareContracts';
import { ScooterSheet, type ScooterSheetProps } from '@/features/mobility/sheets/ScooterSheet';

type Props = Omit<ScooterSheetProps, 'loginCallback' | 'startOnboardingCallback'> & {
  /** Makes room for the screen that a button of the sheet leads to. */
  closeSheet: () => void;
};

/** A scooter's sheet with the ways from it to logging in and to the rules of riding. */
export function MapScooterSheet({ closeSheet, ...props }: Props) {
  const hasTicketToLose = useHasReservationOrAvailableFareContract();
  const { enable_vipps_login } = useRemoteConfigContext();
  return (
    <ScooterSheet
      {...props}
      loginCallback={() => {
        closeSheet();
        if (hasTicketToLose) openRoute('Root_LoginAvailableFareContractWarningScreen');
        else if (enable_vipps_login) {
          openRoute('Root_LoginOptionsScreen', { showGoBack: true, transitionOverride: 'slide-from-bottom' });
        } else openRoute('Root_LoginPhoneInputScreen');
      }}
      startOnboardingCallback={() => {
        closeSheet();
        openRoute('Root_ShmoOnboardingScreen');
      }}
    />
  );
}
