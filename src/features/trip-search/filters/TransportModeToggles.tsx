/*
 * Renders one switch for all transport modes and, below it, one for each option that has a text.
 * It holds no state: the switches show what `options` says, and a flip goes to `onSelect`, with
 * the option's id or, from the top switch, without one.
 */
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { TripSearchTexts } from '@/core/translations/TripSearchTexts';
import { Section } from '@/ui/components/sections/Section';
import { ToggleSectionItem } from '@/ui/components/sections/ToggleSectionItem';
import { getTransportModeSvg } from '@/ui/components/transportModes';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import type { SelectedTransportMode } from './filtersSelection';

interface TransportModeTogglesProps {
  options: SelectedTransportMode[];
  /** Without an id it is about all of them. */
  onSelect: (selected: boolean, id?: string) => void;
}

/** What to travel with: all at once, or one by one. */
export function TransportModeToggles({ options, onSelect }: TransportModeTogglesProps) {
  const { t, language } = useTranslation();
  // One mode that is off turns the top switch off. With an empty list `every` is true, so that
  // switch then stands alone and on.
  return (
    <Section>
      <ToggleSectionItem
        text={t(TripSearchTexts.filters.bottomSheet.modes.all)}
        value={options.every(({ selected }) => selected)}
        onValueChange={(isOn) => onSelect(isOn)}
        testID="allModesToggle"
      />
      {options.map(({ id, text, description, icon, selected }) => {
        const name = getTextForLanguage(text, language);
        // An option without a text in this language gets no switch of its own, but its `selected`
        // still counts for the top switch.
        return name ? (
          <ToggleSectionItem
            key={id}
            text={name}
            subtext={getTextForLanguage(description, language)}
            leftImage={<ThemeIcon svg={getTransportModeSvg(icon.transportMode, icon.transportSubMode).svg} />}
            value={selected}
            onValueChange={(isOn) => onSelect(isOn, id)}
            testID={`${id}Toggle`}
          />
        ) : null;
      })}
    </Section>
  );
}
