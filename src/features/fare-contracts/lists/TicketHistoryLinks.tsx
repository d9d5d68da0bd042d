import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import { type View, useWindowDimensions } from 'react-native';
import { openRoute } from '@/core/navigation/openRoute';
import type { TicketHistoryMode } from '@/core/navigation/routeParams';
import { useTranslation } from '@/core/translations/commons';
import { TicketHistoryModeTexts } from '@/core/translations/TicketingTexts';
import { ONE_SECOND_MS } from '@/core/utils/timeConstants';
import { useInterval } from '@/core/utils/useInterval';
import { useTicketingContext } from '@/domain/ticketing/TicketingContext';
import { useFareContracts } from '@/domain/ticketing/useFareContracts';
import { usePopOverContext } from '@/features/messages/pop-over/PopOverContext';
import { useOneTimePopover } from '@/features/messages/pop-over/useOneTimePopover';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { LinkSectionItem } from '@/ui/components/sections/LinkSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { useBottomNavigationStyles } from '@/ui/components/useBottomNavigationStyles';
import { isElementFullyInsideScreen } from './isElementFullyInsideScreen';

/** The way to tickets that are over, and to those bought for others, where there are any. */
export function TicketHistoryLinks() {
  const { t } = useTranslation();
  const { sentFareContracts } = useTicketingContext();
  const { fareContracts: historical } = useFareContracts({ availability: 'historical' });
  const sentLinkRef = useRef<View>(null);
  useSentTicketsPopOver(sentLinkRef, sentFareContracts.length > 0);

  const linkTo = (mode: TicketHistoryMode) => ({
    text: t(TicketHistoryModeTexts[mode].title),
    accessibility: { accessibilityHint: t(TicketHistoryModeTexts[mode].titleA11y) },
    onPress: () => openRoute('Ticketing_TicketHistoryScreen', { mode }),
  });
  return (
    <Section>
      {historical.length > 0 ? (
        <LinkSectionItem {...linkTo('historical')} testID="historicTicketsButton" />
      ) : null}
      {sentFareContracts.length > 0 ? (
        <LinkSectionItem {...linkTo('sent')} ref={sentLinkRef} testID="sentToOthersButton" />
      ) : null}
    </Section>
  );
}

const POPOVER_KEY = 'on-behalf-of-sent-tickets-button';

/** Points at the link once, soon after all of it is in sight. */
function useSentTicketsPopOver(linkRef: RefObject<View | null>, hasSentTickets: boolean) {
  const window = useWindowDimensions();
  const { minHeight: tabBarHeight } = useBottomNavigationStyles();
  const isFocused = useIsFocused();
  const { addPopOver } = usePopOverContext();
  const { isPopOverSeen, setPopOverSeen } = useOneTimePopover();
  const { isOpen: isSheetOpen } = useBottomSheetContext();

  const pointAtLink = () =>
    linkRef.current?.measureInWindow((x, y, width, height) => {
      const bottom = window.height - tabBarHeight;
      const isInSight =
        isElementFullyInsideScreen(width, height, x, y, window.width, bottom) && !isSheetOpen();
      if (!isInSight) return;
      addPopOver({ oneTimeKey: POPOVER_KEY, target: linkRef });
      void setPopOverSeen(POPOVER_KEY);
    });
  useInterval(pointAtLink, [], ONE_SECOND_MS, !hasSentTickets || !isFocused || isPopOverSeen(POPOVER_KEY));
}
