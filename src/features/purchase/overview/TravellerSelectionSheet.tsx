import { useState } from 'react';
import { ScrollView } from 'react-native';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { userProfileCountAndName } from '@/domain/ticketing/travellers';
import { useScreenReaderAnnouncement } from '@/ui/accessibility/ScreenReaderAnnouncement';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { RadioGroupSection } from '@/ui/components/RadioGroupSection';
import { CounterSectionItem } from '@/ui/components/sections/CounterSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Confirm } from '@/ui/theme/icons/actions';
import { findProductForAll } from '../selection/selectionRules';
import { useProductGroup } from '../selection/useProductGroup';
import { usePurchaseSelectionBuilder } from '../selection/usePurchaseSelectionBuilder';
import type { PurchaseSelection } from '../types';
import { type UserCountState, useUserCountState } from './useUserCountState';

const { travellerSelectionSheet, travellerSelection, travellers } = PurchaseOverviewTexts;

interface TravellerSelectionSheetProps {
  selection: PurchaseSelection;
  onSave: (selection: PurchaseSelection) => void;
}

/** Chooses who travels, and how many of each kind where the ticket is for several. */
export function TravellerSelectionSheet({ selection, onSave }: TravellerSelectionSheetProps) {
  const { t } = useTranslation();
  const styles = useStyles();
  const builder = usePurchaseSelectionBuilder();
  const products = useProductGroup(selection);
  const state = useUserCountState(selection);
  const isMultiple = selection.fareProductTypeConfig.configuration.travellerSelectionMode === 'multiple';
  const Choice = isMultiple ? MultipleTravellersSelection : SingleTravellerSelection;

  function save() {
    const travellers = state.userProfilesWithCount.filter(({ count }) => count > 0);
    const product = findProductForAll([selection.preassignedFareProduct, ...products], travellers);
    const changed = builder.fromSelection(selection);
    if (product) changed.product(product);
    onSave(changed.userProfiles(travellers).build());
  }

  return (
    <BottomSheetContainer title={t(travellerSelectionSheet.title)} maxHeightValue={0.9}>
      <ScrollView style={styles.choice}>
        <Choice {...state} />
      </ScrollView>
      <FullScreenFooter>
        <Button
          expanded
          text={t(travellerSelectionSheet.confirm)}
          rightIcon={{ svg: Confirm }}
          disabled={state.userProfilesWithCount.every(({ count }) => count === 0)}
          onPress={save}
          testID="confirmButton"
        />
      </FullScreenFooter>
    </BottomSheetContainer>
  );
}

function MultipleTravellersSelection({ userProfilesWithCount, addCount, removeCount }: UserCountState) {
  const { t, language } = useTranslation();
  const { theme } = useThemeContext();
  const counted = userProfilesWithCount
    .filter(({ count }) => count > 0)
    .map((profile) => userProfileCountAndName(profile, language))
    .join(', ');
  const spoken = t(travellers.prefix) + (counted || t(travellers.noTravellers));
  const [isChanged, setIsChanged] = useState(false);
  useScreenReaderAnnouncement(spoken, isChanged);

  const change = (changeCount: (userTypeString: string) => void, userTypeString: string) => {
    setIsChanged(true);
    changeCount(userTypeString);
  };
  return (
    <Section>
      {userProfilesWithCount.map((profile) => (
        <CounterSectionItem
          key={profile.userTypeString}
          text={getReferenceDataName(profile, language)}
          subtext={getTextForLanguage(profile.alternativeDescriptions, language)}
          count={profile.count}
          addCount={() => change(addCount, profile.userTypeString)}
          removeCount={() => change(removeCount, profile.userTypeString)}
          color={theme.color.interactive[2]}
          testID={`counterInput_${profile.userTypeString.toLowerCase()}`}
        />
      ))}
    </Section>
  );
}

function SingleTravellerSelection({ userProfilesWithCount, addCount, removeCount }: UserCountState) {
  const { t, language } = useTranslation();
  const selected = userProfilesWithCount.find(({ count }) => count > 0);
  return (
    <RadioGroupSection
      items={userProfilesWithCount}
      keyExtractor={({ userTypeString }) => userTypeString}
      itemToText={(profile) => getReferenceDataName(profile, language)}
      itemToSubtext={({ alternativeDescriptions }) => getTextForLanguage(alternativeDescriptions, language)}
      selected={selected}
      onSelect={({ userTypeString }) => {
        if (selected) removeCount(selected.userTypeString);
        addCount(userTypeString);
      }}
      accessibilityHint={t(travellerSelection.a11yHint)}
    />
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  choice: { marginHorizontal: spacing.medium, marginBottom: spacing.medium },
}));
