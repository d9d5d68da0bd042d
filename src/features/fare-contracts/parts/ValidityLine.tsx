import { useMobileTokenContext } from '@/domain/mobile-token/MobileTokenContext';
import type { ReservationStatus, ValidityStatus } from '@/domain/ticketing/types';
import { LineWithVerticalBars } from '@/ui/components/LineWithVerticalBars';
import { useThemeContext } from '@/ui/theme';
import { useFareProductColor } from '../inspection/useFareProductColor';

interface ValidityLineProps {
  status: ValidityStatus | ReservationStatus;
  fareProductType?: string;
  animate?: boolean;
}

/** Moves on a ticket that this phone can show now, and on a purchase under way. Others have none. */
export function ValidityLine({ status, fareProductType, animate }: ValidityLineProps) {
  const { color } = useThemeContext().theme;
  const { isInspectable } = useMobileTokenContext();
  const productColor = useFareProductColor(fareProductType);
  switch (status) {
    case 'reserving':
      return <LineWithVerticalBars backgroundColor={color.foreground.dynamic.disabled} />;
    case 'approved':
      return <LineWithVerticalBars backgroundColor={color.interactive[0].default.background} />;
    case 'valid':
      return isInspectable ? (
        <LineWithVerticalBars backgroundColor={productColor.background} animate={animate} />
      ) : null;
    default:
      return null;
  }
}
