import { useRef } from 'react';
import type { View } from 'react-native';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { userProfileCountAndName } from '@/domain/ticketing/travellers';
import { useBottomSheetContext } from '@/ui/components/bottom-sheet/BottomSheetContext';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { ChoiceSectionItem } from './ChoiceSectionItem';
import type { SelectionProps } from './SelectionProps';
import { TravellerSelectionSheet } from './TravellerSelectionSheet';

const texts = PurchaseOverviewTexts.travellerSelection;

/** Who travels. */
export function TravellerSelection({
  selection,
  setSelection,
  isEditable,
}: SelectionProps & { isEditable: boolean }) {
  const { t, language } = useTranslation();
  const { open, close } = useBottomSheetContext();
  const rowRef = useRef<View>(null);
  const { travellerSelectionMode } = selection.fareProductTypeConfig.configuration;
  const { userProfilesWithCount } = selection;
  if (travellerSelectionMode === 'none') return null;

  const isMultiple = travellerSelectionMode === 'multiple';
  const hasSeveralKinds = userProfilesWithCount.length > 1;
  const travellers = userProfilesWithCount
    .map((profile) =>
      isMultiple ? userProfileCountAndName(profile, language) : getReferenceDataName(profile, language),
    )
    .join(', ');
  const total = userProfilesWithCount.reduce((sum, { count }) => sum + count, 0);
  const description = isEditable
    ? undefined
    : getTextForLanguage(userProfilesWithCount[0]?.alternativeDescriptions, language);
  const prefix = isMultiple ? texts.a11yLabelPrefixMultiple : texts.a11yLabelPrefixSingle;

  const openSheet = () =>
    open(
      () => (
        <TravellerSelectionSheet
          selection={selection}
          onSave={(newSelection) => {
            setSelection(newSelection);
            close();
          }}
        />
      ),
      rowRef,
    );

  return (
    <>
      <ContentHeading text={t(isMultiple ? texts.titleMultiple : texts.titleSingle)} />
      <Section>
        <ChoiceSectionItem
          onPress={isEditable ? openSheet : undefined}
          label={`${t(isEditable ? prefix : texts.a11yLabelPrefixNotSelectable)} ${[travellers, description].filter(Boolean).join(', ')}`}
          hint={t(texts.a11yHint)}
          ref={rowRef}
          testID="selectTravellerButton"
        >
          <ThemeText typography="body__primary--bold" testID="selectedTravellers">
            {hasSeveralKinds ? t(texts.travellers_title(total)) : travellers}
          </ThemeText>
          {description ? (
            <ThemeText typography="body__secondary" color="secondary">
              {description}
            </ThemeText>
          ) : null}
          {hasSeveralKinds ? (
            <ThemeText typography="body__secondary" color="secondary" testID="selectedTravellers">
              {travellers}
            </ThemeText>
          ) : null}
        </ChoiceSectionItem>
      </Section>
    </>
  );
}
