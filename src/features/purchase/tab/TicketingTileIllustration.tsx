import { City } from '@/ui/theme/icons/places';
import { H24, Moon, Sun, Ticket, TicketMultiple, Youth } from '@/ui/theme/icons/ticketing';
import { Date } from '@/ui/theme/icons/time';
import { ThemeIcon, type ThemeIconProps } from '@/ui/theme/ThemeIcon';

const drawings = new Map([
  ['period', Date],
  ['boat-period', Date],
  ['hour24', H24],
  ['carnet', TicketMultiple],
  ['boat-carnet', TicketMultiple],
  ['ticketMultiple', TicketMultiple],
  ['night', Moon],
  ['summer', Sun],
  ['youth', Youth],
  ['city', City],
]);

type TicketingTileIllustrationProps = Omit<ThemeIconProps, 'svg'> & {
  /** As the operator's configuration calls it. */
  illustrationName?: string;
};

/** A drawing of what is special about a kind of ticket. */
export const TicketingTileIllustration = ({
  illustrationName = '',
  ...props
}: TicketingTileIllustrationProps) => <ThemeIcon svg={drawings.get(illustrationName) ?? Ticket} {...props} />;
