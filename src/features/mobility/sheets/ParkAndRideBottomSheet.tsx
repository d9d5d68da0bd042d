import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/translations/commons';
import { ParkAndRideTexts } from '@/domain/mobility/MobilityTexts';
import { TravelFromToTexts } from '@/domain/transit/TravelFromToTexts';
import type { Location } from '@/features/location/types';
import type { NsrFeature } from '@/features/map/types';
import { BottomSheetContainer } from '@/ui/components/bottom-sheet/BottomSheetContainer';
import { Button } from '@/ui/components/Button';
import { MessageInfoBox } from '@/ui/components/MessageInfoBox';
import { GenericSectionItem } from '@/ui/components/sections/GenericSectionItem';
import { Section } from '@/ui/components/sections/Section';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet } from '@/ui/theme';
import { Parking } from '@/ui/theme/icons/places';
import { Bicycle, Car } from '@/ui/theme/icons/transportation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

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
  capacity,
  parkingFor = 'car',
  feature,
  onClose,
  navigateToTripSearch,
}: Props) {
  const styles = useStyles();
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const placeName = `${t(ParkAndRideTexts.title)} ${name}`;
  const isCapacityKnown = Boolean(Number(capacity));

  const [longitude = 0, latitude = 0] = feature.geometry.coordinates;
  const location: Location = {
    id: feature.properties.id,
    name: placeName,
    label: placeName,
    locality: '',
    category: [],
    layer: 'venue',
    coordinates: { latitude, longitude },
    resultType: 'search',
  };
  return (
    <BottomSheetContainer title={t(ParkAndRideTexts.title)} onClose={onClose} maxHeightValue={0.5}>
      <ScrollView
        style={styles.scroll}
        contentContainerStyle={[
          styles.content,
          { paddingBottom: Math.max(bottom, styles.scroll.marginHorizontal) },
        ]}
      >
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
            <ThemeText typography="body__secondary" color="secondary">
              {placeName}
            </ThemeText>
          </GenericSectionItem>
          <GenericSectionItem>
            <View style={styles.facts}>
              <View style={styles.fact}>
                <ThemeIcon svg={parkingFor === 'pedalCycle' ? Bicycle : Car} />
                <ThemeText>{t(ParkAndRideTexts.parkingFor(parkingFor))}</ThemeText>
              </View>
              <View style={styles.fact}>
                <ThemeIcon svg={Parking} />
                <ThemeText>{capacity}</ThemeText>
                <ThemeText typography="body__secondary" color="secondary">
                  {t(isCapacityKnown ? ParkAndRideTexts.capacity : ParkAndRideTexts.unknownCapacity)}
                </ThemeText>
              </View>
              <MessageInfoBox type="info" message={t(ParkAndRideTexts.disclaimer)} />
            </View>
          </GenericSectionItem>
        </Section>
      </ScrollView>
    </BottomSheetContainer>
  );
}

const useStyles = StyleSheet.createThemeHook(({ spacing }) => ({
  scroll: { marginHorizontal: spacing.medium },
  content: { gap: spacing.medium },
  buttons: { flexDirection: 'row', gap: spacing.small },
  button: { flex: 1 },
  facts: { gap: spacing.small, flex: 1 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: spacing.small },
}));
