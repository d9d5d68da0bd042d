import { View } from 'react-native';
import type { Location } from '@/core/location/types';
import type { NsrFeature } from '@/core/map/types';
import { useTranslation } from '@/core/translations/commons';
import { ParkAndRideTexts } from '@/domain/mobility/MobilityTexts';
import { TravelFromToTexts } from '@/domain/transit/TravelFromToTexts';
import { WalkingDistance } from '@/features/departures/WalkingDistance';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { Parking } from '@/ui/theme/icons/places';
import { Bicycle, Car } from '@/ui/theme/icons/transportation';
import { ThemedParkAndRide } from '@/ui/theme/themedIllustrations';
import { MobilityStat, MobilityStats } from '../operators/MobilityStats';
import { MobilitySheet } from './MobilitySheet';
import { useSheetStyles } from './useSheetStyles';

interface Props {
  name?: string;
  capacity?: string;
  /** "pedalCycle" or "car". */
  parkingFor?: string;
  feature: NsrFeature;
  /** Metres on foot, when known. */
  distance?: number;
  onClose: () => void;
  navigateToTripSearch: (location: Location, parameter: 'fromLocation' | 'toLocation') => void;
}

/** A place to leave the car or the bicycle and go on by public transport. */
export function ParkAndRideBottomSheet({
  name = '',
  capacity = '',
  parkingFor = 'car',
  feature,
  distance,
  onClose,
  navigateToTripSearch,
}: Props) {
  const styles = useStyles();
  const sheetStyles = useSheetStyles();
  const { t } = useTranslation();
  const placeName = `${t(ParkAndRideTexts.title)} ${name}`;
  const isCapacityKnown = Boolean(Number(capacity));
  const location = toLocation(feature, placeName);
  return (
    <MobilitySheet title={t(ParkAndRideTexts.title)} onClose={onClose} maxHeightValue={0.5}>
      <View style={styles.buttons}>
        <Button
          expanded
          text={t(TravelFromToTexts.travelFrom.title)}
          onPress={() => navigateToTripSearch(location, 'fromLocation')}
          style={styles.button}
        />
        <Button
          expanded
          text={t(TravelFromToTexts.travelTo.title)}
          onPress={() => navigateToTripSearch(location, 'toLocation')}
          style={styles.button}
        />
      </View>
      <Section>
        <GenericSectionItem>
          <View style={sheetStyles.place}>
            <ThemeText typography="body__secondary" color="secondary" style={sheetStyles.placeName}>
              {placeName}
            </ThemeText>
            <WalkingDistance distance={distance} />
          </View>
        </GenericSectionItem>
        <GenericSectionItem>
          <View style={styles.facts}>
            <View style={sheetStyles.facts}>
              <MobilityStats
                first={
                  <MobilityStat
                    svg={parkingFor === 'pedalCycle' ? Bicycle : Car}
                    primaryStat={t(ParkAndRideTexts.parkingFor(parkingFor))}
                  />
                }
                second={
                  <MobilityStat
                    svg={Parking}
                    primaryStat={capacity}
                    secondaryStat={t(
                      isCapacityKnown ? ParkAndRideTexts.capacity : ParkAndRideTexts.unknownCapacity,
                    )}
                  />
                }
              />
              <ThemedParkAndRide />
            </View>
            <MessageInfoBox type="info" message={t(ParkAndRideTexts.disclaimer)} />
          </View>
        </GenericSectionItem>
      </Section>
    </MobilitySheet>
  );
}

function toLocation({ geometry, properties }: NsrFeature, name: string): Location {
  const [longitude = 0, latitude = 0] = geometry.coordinates;
  return {
    id: properties.id,
    name,
    label: name,
    locality: '',
    category: [],
    layer: 'venue',
    coordinates: { latitude, longitude },
    resultType: 'search',
  };
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  buttons: { flexDirection: 'row', gap: spacing.small },
  button: { flex: 1 },
  facts: { flex: 1, gap: spacing.medium },
}));
