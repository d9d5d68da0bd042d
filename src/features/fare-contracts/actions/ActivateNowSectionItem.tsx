import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { activateFareContractNow } from '@/domain/ticketing/ticketingApi';
import { StartSectionItem, type StartSectionItemProps } from './StartSectionItem';

const texts = FareContractTexts.activateNow;

/** Starts a ticket before its time. */
export const ActivateNowSectionItem = (props: StartSectionItemProps) => (
  <StartSectionItem
    testID="activateNowButton"
    {...props}
    sheet={{
      start: activateFareContractNow,
      texts: {
        row: texts.startNow,
        title: texts.bottomSheetTitle,
        description: texts.bottomSheetDescription,
        button: texts.confirm,
        error: texts.genericError,
        done: texts.done,
      },
      eventName: 'Activated fare contract ahead of time',
      failureName: 'error when activating fare contract ahead of time',
    }}
  />
);
