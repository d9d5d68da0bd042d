import { openRoute } from '@/core/navigation/openRoute';
import { useOpenLogin } from '@/features/login/useOpenLogin';
import { ScooterSheet, type ScooterSheetProps } from '@/features/mobility/sheets/ScooterSheet';

type Props = Omit<ScooterSheetProps, 'loginCallback' | 'startOnboardingCallback'> & {
  /** Makes room for the screen that a button of the sheet leads to. */
  closeSheet: () => void;
};

/** A scooter's sheet with the ways from it to logging in and to the rules of riding. */
export function MapScooterSheet({ closeSheet, ...props }: Props) {
  const openLogin = useOpenLogin('slide-from-bottom');
  return (
    <ScooterSheet
      {...props}
      loginCallback={() => {
        closeSheet();
        openLogin();
      }}
      startOnboardingCallback={() => {
        closeSheet();
        openRoute('Root_ShmoOnboardingScreen');
      }}
    />
  );
}
