import { getReferenceDataName } from '@/core/configuration/referenceData';
import { useTranslation } from '@/core/translations/commons';
import { PurchaseOverviewTexts } from '@/core/translations/PurchaseOverviewTexts';
import { useFocusOnLoad } from '@/ui/accessibility/useFocusOnLoad';
import { ContentHeading } from '@/ui/components/ContentHeading';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { isSingleZoneProduct } from '../selection/selectionRules';
import type { PurchaseSelection, SelectedTariffZone } from '../types';
import { ChoiceSectionItem } from './ChoiceSectionItem';
import { FromToLabel } from './FromToLabel';
import type { FromToSelectionProps } from './FromToSelection';

const texts = PurchaseOverviewTexts.zones;
const { from: fromText, to: toText } = PurchaseOverviewTexts.fromToLabel;

type ZonesSelectionProps = FromToSelectionProps & { zones: NonNullable<PurchaseSelection['zones']> };

export function ZonesSelection({
  selection,
  zones: { from, to },
  onSelect,
  focusElement,
}: ZonesSelectionProps) {
  const { t } = useTranslation();
  const speakZone = useSpeakZone();
  const focusRef = useFocusOnLoad(focusElement === 'zones');
  const isEditable = selection.preassignedFareProduct.limitations.tariffZoneRefs?.length !== 1;
  const isSameZone = from.id === to.id && from.venueName === to.venueName;
  const title = texts.title[getTitle(isEditable, selection)];

  const spokenZones = isSameZone
    ? `${t(texts.a11yLabelPrefixSingle)} ${speakZone(from)}`
    : `${t(texts.a11yLabelPrefixMultiple)} ${t(fromText)} ${speakZone(from)}, ${t(toText)} ${speakZone(to)}`;
  return (
    <>
      <ContentHeading text={t(title.text)} accessibilityLabel={t(title.a11yLabel)} />
      <Section>
        <ChoiceSectionItem
          onPress={isEditable ? () => onSelect(selection) : undefined}
          label={isEditable ? spokenZones : speakZone(from)}
          hint={t(texts.a11yHint)}
          ref={focusRef}
          testID="selectZonesButton"
        >
          {isSameZone ? (
            <ZoneLabel zone={from} />
          ) : (
            <>
              <FromToLabel text={t(fromText)}>
                <ZoneLabel zone={from} />
              </FromToLabel>
              <FromToLabel text={t(toText)}>
                <ZoneLabel zone={to} />
              </FromToLabel>
            </>
          )}
        </ChoiceSectionItem>
      </Section>
    </>
  );
}

function getTitle(isEditable: boolean, selection: PurchaseSelection) {
  if (!isEditable) return 'none';
  return isSingleZoneProduct(selection) ? 'single' : 'multiple';
}

function useZoneText() {
  const { t, language } = useTranslation();
  return (zone: SelectedTariffZone) => t(texts.zoneName(getReferenceDataName(zone, language)));
}

function useSpeakZone() {
  const getZoneText = useZoneText();
  return (zone: SelectedTariffZone) => [zone.venueName, getZoneText(zone)].filter(Boolean).join(', ');
}

function ZoneLabel({ zone }: { zone: SelectedTariffZone }) {
  const zoneText = useZoneText()(zone);
  if (!zone.venueName) {
    return (
      <ThemeText typography="body__primary--bold" testID="selectedZone">
        {zoneText}
      </ThemeText>
    );
  }
  return (
    <ThemeText testID="selectedStationAndZone">
      <ThemeText typography="body__primary--bold" testID="selectedStation">
        {zone.venueName}
      </ThemeText>
      {` (${zoneText})`}
    </ThemeText>
  );
}
