import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useTranslation } from '@/core/translations/commons';
import { TariffZonesTexts } from '@/core/translations/TariffZonesTexts';
import { ButtonSectionItem } from '@/ui/components/sections/ButtonSectionItem';
import { Section } from '@/ui/components/sections/Section';
import type { SectionItemProps } from '@/ui/components/sections/useSectionItem';
import { Location } from '@/ui/theme/icons/places';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import type { Side } from '../selection/changeZone';
import { isSingleZoneProduct } from '../selection/selectionRules';
import type { PurchaseSelection, SelectedTariffZone } from '../types';

const { singleZone, zonePicker } = TariffZonesTexts.location;

const texts = {
  from: { label: zonePicker.labelFrom, a11yLabel: zonePicker.a11yLabelFrom, hint: zonePicker.a11yHintFrom },
  to: { label: zonePicker.labelTo, a11yLabel: zonePicker.a11yLabelTo, hint: zonePicker.a11yHintTo },
};

interface TariffZonesSelectorButtonsProps {
  selection: PurchaseSelection;
  /** What the next press on the map changes. */
  selectNext: Side;
  onVenueSearchClick: (side: Side) => void;
}

/** The chosen zones. A press leads to the search for others. */
export function TariffZonesSelectorButtons({
  selection,
  selectNext,
  onVenueSearchClick,
}: TariffZonesSelectorButtonsProps) {
  const { t } = useTranslation();
  const isSingleZone = isSingleZoneProduct(selection);
  const describeSide = (side: Side) => ({
    side,
    zone: selection.zones?.[side],
    isNext: selectNext === side,
    onPress: () => onVenueSearchClick(side),
  });
  return (
    <Section>
      <ZoneButton {...describeSide('from')} label={t(isSingleZone ? singleZone.label : texts.from.label)} />
      {isSingleZone ? null : <ZoneButton {...describeSide('to')} label={t(texts.to.label)} />}
    </Section>
  );
}

interface ZoneButtonProps extends SectionItemProps {
  side: Side;
  label: string;
  zone?: SelectedTariffZone;
  isNext: boolean;
  onPress: () => void;
}

function ZoneButton({ side, zone, isNext, ...props }: ZoneButtonProps) {
  const { t, language } = useTranslation();
  const { a11yLabel, hint } = texts[side];
  const describe = ({ noVenue, withVenue }: typeof zonePicker.value) => {
    if (!zone) return undefined;
    const name = getReferenceDataName(zone, language);
    return t(zone.venueName ? withVenue(name, zone.venueName) : noVenue(name));
  };
  return (
    <ButtonSectionItem
      {...props}
      value={describe(zonePicker.value)}
      accessibilityLabel={describe(a11yLabel)}
      accessibilityHint={t(hint)}
      accessibilityRole="button"
      icon={zone?.resultType === 'geolocation' ? <ThemeIcon svg={Location} /> : undefined}
      highlighted={isNext}
      active={isNext}
      testID={side === 'from' ? 'searchFromButton' : 'searchToButton'}
    />
  );
}
