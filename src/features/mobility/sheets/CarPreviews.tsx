import { Image, View } from 'react-native';
import type { AvailableVehicles } from '@/domain/mobility/types';
import { ThemeText } from '@/ui/components/ThemeText';
import { StyleSheet, useThemeContext } from '@/ui/theme';
import { Car } from '@/ui/theme/icons/transportation';
import { ThemeIcon } from '@/ui/theme/ThemeIcon';

interface Props {
  stationCapacity?: number;
  vehicleTypesAvailable: AvailableVehicles[];
}

/** Pictures of a station's cars: of both where there are two, else of one and the number of the others. */
export function CarPreviews({ stationCapacity = 0, vehicleTypesAvailable }: Props) {
  const styles = useStyles();
  const surface = useThemeContext().theme.color.background.neutral[2];
  const shown = vehicleTypesAvailable.slice(stationCapacity === 2 ? -2 : -1);
  const areTwins = shown.length === 1 && shown[0]?.count === 2;
  return (
    <View style={styles.row}>
      {[...shown, ...(areTwins ? shown : [])].map(({ vehicleType: { id, vehicleImage } }, index) => (
        <CarImage key={`${id}-${index}`} uri={vehicleImage} />
      ))}
      {stationCapacity > 2 ? (
        <View style={[styles.tile, { backgroundColor: surface.background }]}>
          <ThemeText color={surface}>{`+${stationCapacity - 1}`}</ThemeText>
        </View>
      ) : null}
    </View>
  );
}

const SIZE = 40;

function CarImage({ uri }: { uri?: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.tile, styles.car]}>
      {uri ? (
        <Image source={{ uri }} resizeMode="cover" style={styles.picture} />
      ) : (
        <ThemeIcon svg={Car} color="secondary" size="large" />
      )}
    </View>
  );
}

const useStyles = StyleSheet.createThemeHook(({ border, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.small },
  tile: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: border.radius.regular,
    overflow: 'hidden',
  },
  /** The ground of the operators' pictures, in both themes. */
  car: { backgroundColor: '#d8d8d8' },
  picture: { width: SIZE, height: SIZE },
}));
