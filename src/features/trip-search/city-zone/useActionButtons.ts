/*
 * Builds the list of buttons for a city zone from its order address, phone number and address for
 * more information. Texts and addresses are picked by the traveller's language, and every button
 * shares one way of logging the press and opening its target. What the zone lacks leaves no
 * button, so the list can be empty, and callers use that to show nothing at all.
 */
import { useAnalyticsContext } from '@/core/analytics/AnalyticsContext';
import type { CityZone } from '@/core/configuration/types';
import { notifyBugsnag } from '@/core/error-reporting/errorReporting';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { isDefined } from '@/core/utils/isDefined';
import { openPublishedUrl } from '@/platform/openUrl';
import { type InteractiveColor, useThemeContext } from '@/ui/theme';
import { Phone } from '@/ui/theme/icons/devices';
import type { Drawing } from '@/ui/theme/icons/drawIcon';
import { ExternalLink } from '@/ui/theme/icons/navigation';
import { CityZoneMessageTexts } from './CityZoneMessageTexts';

export interface ActionButton {
  id: string;
  text: string;
  icon: Drawing;
  interactiveColor: InteractiveColor;
  accessibilityHint: string;
  onPress: () => void;
}

/** What a traveller can do about transport on demand in a zone: book it in one way, and read more. */
export function useActionButtons(cityZone?: CityZone): ActionButton[] {
  const { t, language } = useTranslation();
  const { interactive } = useThemeContext().theme.color;
  const { logEvent } = useAnalyticsContext();
  const { actionButtons, a11yHintForExternalContent, a11yHintForPhone } = CityZoneMessageTexts;

  const orderUrl = getTextForLanguage(cityZone?.orderUrl, language);
  // Booking online goes first: a zone with both an order address and a phone number gets only the
  // online button. The number counts when there is no order address in the chosen texts.
  const phoneNumber = orderUrl ? undefined : cityZone?.phoneNumber;
  const moreInfoUrl = getTextForLanguage(cityZone?.moreInfoUrl, language);

  // Returns the press handler and opens nothing yet. The event is logged before the opening is
  // tried, so it counts presses, including those that fail; a failure is reported and not thrown
  // at the button.
  const open = (url: string, action: string, properties: Record<string, string>) => () => {
    logEvent('Flexible transport', action, properties);
    openPublishedUrl(url).catch(notifyBugsnag);
  };

  // The order here is the order on screen, with booking before reading more. A zone with an order
  // address, a number and more information gives two entries, since the gap in the middle is
  // filtered out.
  return [
    orderUrl
      ? {
          id: 'book_online_action',
          text: t(actionButtons.bookOnline),
          icon: ExternalLink,
          interactiveColor: interactive[0],
          accessibilityHint: t(a11yHintForExternalContent),
          onPress: open(orderUrl, 'Book online url opened', { name: 'book_online_action', orderUrl }),
        }
      : undefined,
    phoneNumber
      ? {
          id: 'book_by_phone_action',
          text: t(actionButtons.bookByPhone),
          icon: Phone,
          interactiveColor: interactive[0],
          accessibilityHint: t(a11yHintForPhone),
          onPress: open(`tel:${phoneNumber}`, 'Book by phone url opened', {
            name: 'book_by_phone_action',
            phoneNumber,
          }),
        }
      : undefined,
    moreInfoUrl
      ? {
          id: 'more_info_action',
          text: t(actionButtons.moreInfo),
          icon: ExternalLink,
          interactiveColor: interactive[3],
          accessibilityHint: t(a11yHintForExternalContent),
          onPress: open(moreInfoUrl, 'More info url opened', { name: 'more_info_action', moreInfoUrl }),
        }
      : undefined,
  ].filter(isDefined);
}
