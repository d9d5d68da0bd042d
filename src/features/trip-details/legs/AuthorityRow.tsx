/*
 * Tells the traveller which other company sells the ticket for a leg. It draws nothing, a plain
 * line of text, or a button that opens the seller's page, depending on which details the authority
 * has.
 */
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { TripDetailsTexts } from '@/core/translations/TripDetailsTexts';
import { TripRow } from '@/domain/transit/leg-line/TripRow';
import { OWN_AUTHORITY_ID } from '@/domain/transit/ticketsForLegs';
import type { Leg } from '@/domain/transit/tripTypes';
import { openExternalUrl } from '@/platform/openUrl';
import { screenReaderHidden } from '@/ui/accessibility/screenReaderHidden';
import { Button } from '@/ui/components/Button';
import { ThemeText } from '@/ui/components/ThemeText';
import { useThemeContext } from '@/ui/theme';
import { ExternalLink } from '@/ui/theme/icons/navigation';

/** Who sells tickets for a ride with others. */
export function AuthorityRow({ authority: { id, name, url } }: { authority: NonNullable<Leg['authority']> }) {
  const { t } = useTranslation();
  const { spacing } = useThemeContext().theme;
  const { buyTicketFrom, buyTicketFromA11yLabel } = TripDetailsTexts.trip.leg;
  // No row for the app's own authority, nor for one whose name is missing or empty, as there would
  // be nobody to point to.
  if (id === OWN_AUTHORITY_ID || !name) return null;
  // With no address to open, caption and name form one text that is read in one go.
  if (!url) {
    return (
      <TripRow>
        <ThemeText>{`${t(buyTicketFrom)} ${name}`}</ThemeText>
      </TripRow>
    );
  }
  // The row is not one accessible element, so the button inside can be reached by itself. The
  // caption is hidden from screen readers because the button's label already says whom to buy
  // from. A failed opening is reported and does not become an unhandled rejection.
  return (
    <TripRow accessible={false}>
      <ThemeText {...screenReaderHidden} style={{ marginBottom: spacing.small }}>
        {t(buyTicketFrom)}
      </ThemeText>
      <Button
        type="small"
        text={name}
        rightIcon={{ svg: ExternalLink }}
        accessibilityRole="link"
        accessibilityLabel={t(buyTicketFromA11yLabel(name))}
        onPress={() => openExternalUrl(url).catch(notifyBugsnag)}
      />
    </TripRow>
  );
}
