/*
 * Lays out a station in two parts: first the operator with the place and the walk to it, then
 * whatever the caller hands in as children. It fetches nothing itself, so the station has to be
 * loaded before it is rendered.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTranslation } from '@/core/translations/commons';
import { getTextForLanguage } from '@/core/translations/getTextForLanguage';
import type { MobilityBikeStation } from '@/domain/mobility/types';
import { WalkingDistance } from '@/features/departures/WalkingDistance';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { OperatorNameAndLogo } from '../operators/OperatorNameAndLogo';
import { useSheetStyles } from './useSheetStyles';
import { useSystem } from './useSystem';

interface Props {
  /**
   * StationSheet passes car stations here too, so they must stay assignable to this type.
   */
  station: MobilityBikeStation;
  /** Metres on foot, when known. */
  distance?: number;
  /** What stands there. */
  children: ReactNode;
}

/** Whose station it is, where, and what stands there. */
export function StationCard({ station, distance, children }: Props) {
  const styles = useSheetStyles();
  const { language } = useTranslation();
  // Without a second argument the name is that of the system, such as "Voyage Storhamn", and not
  // that of the operator behind it.
  const { operatorName, brandLogoUrl } = useSystem(station);
  return (
    <Section>
      <GenericSectionItem>
        <OperatorNameAndLogo operatorName={operatorName} logoUrl={brandLogoUrl} style={styles.row} />
        <View style={styles.place}>
          <ThemeText typography="body__secondary" color="secondary" style={styles.placeName}>
            {getTextForLanguage(station.name?.translation, language)}
          </ThemeText>
          <WalkingDistance distance={distance} />
        </View>
      </GenericSectionItem>
      <GenericSectionItem>
        <View style={styles.facts}>{children}</View>
      </GenericSectionItem>
    </Section>
  );
}
