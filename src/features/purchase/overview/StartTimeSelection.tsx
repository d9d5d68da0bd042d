import { useRef } from 'react';
import type { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { formatToLongDateTime, isInThePast } from '@/core/utils/dates';
import { DatePickerSheet } from '@/domain/transit/search-time/DatePickerSheet';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { usePurchaseSelectionBuilder } from '../selection/usePurchaseSelectionBuilder';
import { useTicketStart } from '../selection/useTicketStart';
import { ChoiceSectionItem } from './ChoiceSectionItem';
import type { SelectionProps } from './SelectionProps';

const texts = PurchaseOverviewTexts.startTime;

/** Whether the ticket starts now or later. */
export function StartTimeSelection({ selection, setSelection }: SelectionProps) {
  const { t, language } = useTranslation();
  const { open, onOpenFocusRef } = useBottomSheetContext();
  const builder = usePurchaseSelectionBuilder();
  const rowRef = useRef<View>(null);
  const start = useTicketStart(selection);
  if (selection.fareProductTypeConfig.configuration.timeSelectionMode === 'none') return null;

  const startText = start && formatToLongDateTime(start, language);
  const openSheet = () =>
    open(
      () => (
        <DatePickerSheet
          initialDate={start}
          options={[
            { option: 'now', text: t(texts.now), selected: !start },
            { option: 'later', text: t(texts.laterOption), selected: !!start },
          ]}
          onSave={({ option, date }) =>
            setSelection(
              builder
                .fromSelection(selection)
                .date(option === 'now' || isInThePast(date) ? undefined : date)
                .build(),
            )
          }
          ref={onOpenFocusRef}
        />
      ),
      rowRef,
    );

  return (
    <>
      <ContentHeading text={t(texts.title)} />
      <Section>
        <ChoiceSectionItem
          onPress={openSheet}
          label={t(texts.a11yLabel(startText))}
          hint={t(texts.a11yLaterHint)}
          ref={rowRef}
          testID="selectTimeButton"
        >
          <ThemeText typography="body__primary--bold">
            {t(startText ? texts.laterTime(startText) : texts.now)}
          </ThemeText>
        </ChoiceSectionItem>
      </Section>
    </>
  );
}
