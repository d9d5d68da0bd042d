import { FareContractTexts } from '@/core/translations/FareContractTexts';
import { consumeCarnet } from '@/domain/ticketing/ticketingApi';
import { useThemeContext } from '@/ui/theme';
import { StartSectionItem, type StartSectionItemProps } from './StartSectionItem';

const texts = FareContractTexts.carnet;

/** Starts one of a carnet's journeys. */
export function ConsumeCarnetSectionItem(props: StartSectionItemProps) {
  const { theme } = useThemeContext();
  return (
    <StartSectionItem
      interactiveColor={theme.color.interactive[0]}
      testID="consumeCarnetButton"
      {...props}
      sheet={{
        start: consumeCarnet,
        texts: {
          row: texts.activateCarnet,
          title: texts.bottomSheetTitle,
          description: texts.bottomSheetDescription,
          button: texts.activateCarnet,
          error: texts.genericError,
          done: texts.done,
        },
        eventName: 'Consumed carnet',
        failureName: 'error when consuming carnet',
      }}
    />
  );
}
