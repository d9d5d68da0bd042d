import { View } from 'react-native';
import { getReferenceDataName } from '@/core/configuration/referenceData';
import type { TariffZone } from '@/core/configuration/types';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import { insets } from '@/core/utils/insets';
import { accessibilityProps } from '@/platform/accessibilityProps';
import { screenReaderPause } from '@/ui/accessibility/screenReaderPause';
import { PressableOpacity } from '@/ui/components/PressableOpacity';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { Pin } from '@/ui/theme/icons/map';
import { Location } from '@/ui/theme/icons/places';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';
import { TariffZoneSearchTexts } from '../TariffZoneSearchTexts';
import { useTariffZoneFromLocation } from './useTariffZoneFromLocation';

const texts = TariffZoneSearchTexts.zones;

interface TariffZoneResultsProps {
  tariffZones: TariffZone[];
  onSelect: (tariffZone: TariffZone) => void;
}

/** A plain list of zones, with a mark where the traveller is. Whoever shows it lets it scroll. */
export function TariffZoneResults({ tariffZones, onSelect }: TariffZoneResultsProps) {
  const { t, language } = useTranslation();
  const styles = useStyles();
  const zoneAround = useTariffZoneFromLocation(tariffZones);
  return (
    <View>
      <ThemeText
        typography="body__secondary"
        color="secondary"
        {...accessibilityProps({ role: 'header' })}
        style={styles.heading}
      >
        {t(texts.heading)}
      </ThemeText>
      {tariffZones.map((tariffZone) => {
        const name = getReferenceDataName(tariffZone, language);
        const description = getTextForLanguage(tariffZone.description, language);
        return (
          <PressableOpacity
            key={tariffZone.id}
            {...accessibilityProps({
              isGrouped: true,
              role: 'button',
              label: t(texts.item.a11yLabel(name)) + screenReaderPause,
              hint: t(texts.item.a11yHint),
            })}
            onPress={() => onSelect(tariffZone)}
            hitSlop={insets.symmetric(8, 1)}
            style={styles.row}
            testID={`tariffZone${name}Button`}
          >
            <ThemeIcon svg={Pin} />
            <View style={styles.texts}>
              <ThemeText typography="body__primary--bold">{name}</ThemeText>
              {description ? <ThemeText typography="body__secondary">{description}</ThemeText> : null}
            </View>
            {tariffZone === zoneAround ? <ThemeIcon svg={Location} /> : null}
          </PressableOpacity>
        );
      })}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  heading: { padding: spacing.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.medium, padding: spacing.medium },
  texts: { flex: 1 },
}));
