import { ScrollView, View } from 'react-native';
import type { TariffZone } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { TariffZonesTexts } from '@/core/translations/TariffZonesTexts';
import { useAccessibilityContext } from '@/ui/accessibility/AccessibilityContext';
import { Button } from '@/ui/components/Button';
import { FullScreenFooter } from '@/ui/components/FullScreenFooter';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { TariffZoneResults } from '../search/TariffZoneResults';
import { type Side, changeZone } from '../selection/changeZone';
import { usePurchaseSelectionBuilder } from '../selection/usePurchaseSelectionBuilder';
import { useSelectableTariffZones } from '../selection/useSelectableTariffZones';
import type { PurchaseSelection } from '../types';
import { ZoneMap } from './ZoneMap';

interface TariffZonesSelectorMapProps {
  selection: PurchaseSelection;
  /** What the next press changes. */
  selectNext: Side;
  onSelect: (selection: PurchaseSelection) => void;
  onSave: () => void;
}

/** The zones to choose from: on a map, or as a list for those who listen. */
export function TariffZonesSelectorMap({
  selection,
  selectNext,
  onSelect,
  onSave,
}: TariffZonesSelectorMapProps) {
  const { t } = useTranslation();
  const { theme } = useThemeContext();
  const { isScreenReaderEnabled } = useAccessibilityContext();
  const builder = usePurchaseSelectionBuilder();
  const tariffZones = useSelectableTariffZones(selection.preassignedFareProduct);
  const select = (zone: TariffZone) =>
    onSelect(changeZone(builder, selection, selectNext, { ...zone, resultType: 'zone' }));

  return (
    <View style={styles.fill}>
      {isScreenReaderEnabled ? (
        <ScrollView>
          <TariffZoneResults tariffZones={tariffZones} onSelect={select} />
        </ScrollView>
      ) : (
        <ZoneMap tariffZones={tariffZones} chosenZones={selection.zones} onSelect={select} />
      )}
      <FullScreenFooter>
        <Button
          expanded
          interactiveColor={theme.color.interactive[0]}
          text={t(TariffZonesTexts.saveButton.text)}
          accessibilityHint={t(TariffZonesTexts.saveButton.a11yHint)}
          onPress={onSave}
          style={{ marginTop: theme.spacing.medium }}
          testID="saveZonesButton"
        />
      </FullScreenFooter>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
